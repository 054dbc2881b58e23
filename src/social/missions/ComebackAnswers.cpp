#include "app/text/TextUtility.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "menu/home/MainMenuScene.h"
#include "net/SceneAnswer.h"
#include "social/missions/MissionMessages.h"
#include "social/missions/NewComBackMissionUI.h"
#include "user/UserBase.h"

using namespace Net;

static void OnClickGetItemOK(MsgID id) {
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  if (id == MsgID::Ok) NewComBackMissionUI::Refresh(programme.mission_Current, programme.mission_ClearCount);
}

SCENE_ANSWER(MainMenuScene, A_COMEBACKMISSION_REWARD) {
  constexpr StringId kNewUser{936003}, kReturningUser{936031}, kMissionDone{936036};
  int itemID = 0, count = 0;
  uint8_t isCard = 0;
  if (!GProtocol::OnRecv_A_COMEBACK_MISSION_REWARD(in, itemID, count, isCard).isOK()) return;
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  if (programme.hasProgramme()) {
    const std::string& title = Manage::Utility::GetString(programme.isNewUser() ? kNewUser : kReturningUser);
    BoxMessage message{.msg = Manage::Utility::GetStringFormat(kMissionDone, programme.mission_Current - 1, title),
                       .onMsg = &OnClickGetItemOK};
    if (isCard == 1) {
      MessageItemBoxExUI::OpenDialog(itemID, 1, 0, false, message);
    } else {
      MessageItemBoxExUI::OpenDialog(itemID, count, message);
    }
  }
  scene->Adjust_MoneyInfo();
}
