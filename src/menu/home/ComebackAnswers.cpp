#include "app/text/TextUtility.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "gamelog/LogSystem.h"
#include "menu/home/MainMenuScene.h"
#include "menu/home/NewComBackMissionUI.h"
#include "net/SceneAnswer.h"
#include "social/missions/MissionMessages.h"
#include "social/missions/MissionRefusals.h"
#include "user/UserBase.h"
#include "user/daily/MissionNewPlayerTBL.h"

using namespace Net;

static void TellLog(const NewDailyData& programme) {
  const MissionNewPlayerData* mission = programme.currentMission();
  if (!mission) return;
  UserBase::Inst().InitPrevExchange();
  programme.isNewUser() ? Log::LogSystem::OnSend_MissionComplete_Newbe_Log(mission->nID, mission->nMission_Stage)
                        : Log::LogSystem::OnSend_MissionComplete_Return_Log(mission->nID, mission->nMission_Stage);
}

SCENE_ANSWER(MainMenuScene, A_COMEBACKMISSION_REWARD) {
  constexpr StringId kNewUser{936003}, kReturningUser{936031}, kMissionDone{936036};
  int itemID = 0, count = 0;
  uint8_t isCard = 0;
  Result result = GProtocol::OnRecv_A_COMEBACK_MISSION_REWARD(in, itemID, count, isCard);
  if (!result.isOK()) return Refuse(result, kMissionRefusals);
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  if (programme.hasProgramme()) {
    const std::string& title = Manage::Utility::GetString(programme.isNewUser() ? kNewUser : kReturningUser);
    BoxMessage message{.msg = Manage::Utility::GetStringFormat(kMissionDone, programme.mission_Current - 1, title),
                       .onMsg = [](MsgID) { NewComBackMissionUI::Refresh(); }};
    if (isCard == 1) {
      MessageItemBoxExUI::OpenDialog(itemID, 1, 0, false, message);
    } else {
      MessageItemBoxExUI::OpenDialog(itemID, count, message);
    }
  }
  scene->Adjust_MoneyInfo();
  TellLog(programme);
}
