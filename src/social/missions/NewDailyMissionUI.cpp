#include "social/missions/NewDailyMissionUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "social/missions/MissionMessages.h"
#include "social/missions/NewDailyMissionTBL.h"
#include "ui/links/AppMove.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("Mission/NewDailyMissionUI", NewDailyMissionUI)
TEMPLATE("Mission/NewDailyMissionItem", NewDailyMissionListItemUI)

using State = NewDailyMissionListItemUI::MissionState;
using Manage::Utility::GetStringFormat;

State NewDailyMissionListItemUI::StateOf(const NewDailyMissionTBLData& mission) {
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  int stage = mission.nMission_Stage, step = programme.mission_Current, rewarded = programme.mission_RecvCount;
  if (stage < step) return State::Complete;
  if (stage > step) return rewarded >= step && stage == step + 1 ? State::Reservation : State::Lock;
  if (rewarded >= stage) return rewarded == stage ? State::Complete : State::Lock;
  return programme.mission_ClearCount >= mission.nMission_Condition ? State::Reward : State::Current;
}

void NewDailyMissionListItemUI::Describe(Fields& f) {
  FIELDS(sprite_Title, sprite_Arrow, label_Title, label_ClearCount, label_Mission, label_Rock, itemUI, goLockGroup,
         Btn_Complete, Btn_Move, Btn_GetReward);
  METHOD(OnClickMove);
  METHOD(OnClickGetReward);
}

void NewDailyMissionListItemUI::Apply(const NewDailyMissionTBLData& mission) {
  constexpr StringId kStepOf{936011}, kLocked{936037}, kNext{936038};
  State state = StateOf(mission);
  bool isCurrent = state == State::Current || state == State::Reward;
  bool isLocked = state == State::Lock || state == State::Reservation;
  int steps = UserBase::Inst().newDailyData.missionMaxCnt();
  UIUtil::SetActive(goLockGroup, isLocked);
  UIUtil::SetLabel(label_Rock, state == State::Lock ? kLocked : kNext);
  UIUtil::SetActive(Btn_Complete, state == State::Complete);
  UIUtil::SetActive(Btn_Move, state == State::Current);
  UIUtil::SetActive(Btn_GetReward, state == State::Reward);
  UIUtil::SetColor(sprite_Title, isCurrent ? UIColor(122, 0, 0) : CustomColor::Color_09);
  UIUtil::SetColor(label_Title, isCurrent ? UIColor(255, 220, 161) : CustomColor::Color_11);
  UIUtil::SetLabel(label_ClearCount, GetStringFormat(kStepOf, mission.nMission_Stage, steps),
                   isCurrent ? CustomColor::Color_13 : CustomColor::Color_11);
  UIUtil::SetLabel(label_Mission, GetStringFormat(mission.szMission_Text, mission.nMission_Condition));
  UIUtil::SetActive(sprite_Arrow, mission.nMission_Stage < steps);
  itemUI->Apply({mission.nReward_Item, mission.nReward_Count}, false);
}

void NewDailyMissionListItemUI::OnClickMove() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickMove();
}

void NewDailyMissionListItemUI::OnClickGetReward() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Net::GProtocol::OnSend_R_COMEBACK_MISSION_REWARD();
}

void NewDailyMissionUI::Describe(Fields& f) { FIELDS(label_Guide, sv, grid_List, element_NewDailyMission); }

void NewDailyMissionUI::Init() {
  goPool_NewDailyMission = GameObjectPool::MakeComponent(object(), element_NewDailyMission, 7, 1);
}

void NewDailyMissionUI::Apply() {
  constexpr StringId kNewUser{936016}, kReturningUser{936033};
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  if (programme.hasProgramme()) UIUtil::SetLabel(label_Guide, programme.isNewUser() ? kNewUser : kReturningUser);
  goPool_NewDailyMission->Remove(grid_List->object());
  for (const auto* mission : NewDailyMissionTBL::GetListData(programme.term, programme.userCase)) {
    auto row = goPool_NewDailyMission->AddChild(grid_List->object())->Get<NewDailyMissionListItemUI>();
    row->Apply(*mission);
    row->onClickMove = [link = std::pair(mission->link_Type, mission->link_SubType)] {
      AppMove::Action(link.first, link.second);
    };
  }
  sv->SetOffset({(grid_List->cellWidth + grid_List->object().box.gap) * programme.mission_RecvCount, 0});
}
