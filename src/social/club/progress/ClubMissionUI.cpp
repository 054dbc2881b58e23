#include "social/club/progress/ClubMissionUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/widgets/MissionItemUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubManager.h"
#include "social/missions/tables/MissionClubData.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Mission/ClubMissionUI", ClubMissionUI)

using namespace Manage::Utility;

namespace {

const Club::Mission::List& MissionsOf(ClubMissionUI::Type type) {
  return ClubManager::Inst().mission.GetMissionList(type);
}

/// Writes "My Missions (1/3)", with the number of missions whose goal is reached.
std::string TitleOf(ClubMissionUI::Type type) {
  constexpr StringId kMyMissions{970232}, kClubMissions{970233};
  const auto& missions = MissionsOf(type);
  auto doing = std::ranges::count(missions, MissionState::Doing, &Club::MissionData::state);
  return Format("{0} ({1}/{2})", GetString(type == ClubMissionUI::Type::Daily ? kMyMissions : kClubMissions),
                Count(missions) - doing, Count(missions));
}

MissionRow RowOf(const Club::MissionData& mission) {
  const MissionClubData& data = *mission.data;
  int count = std::min(mission.condition, data.condition);
  return {.title = data.name,
          .desc = Format("{0} ( {1}/{2} )", GetStringFormat(data.text, data.condition), count, data.condition),
          .rewards = {{data.rewardUID, data.rewardCount}, {data.expUID, data.expCount}},
          .count = count,
          .goal = data.condition,
          .state = mission.state()};
}

}  // namespace

void ClubMissionUI::Describe(Fields& f) {
  FIELDS(label_Notice, toggles, Scroll, Grid, button_Allreceive);
  METHOD(OnDaily);
  METHOD(OnWeekly);
  METHOD(OnAllReceive);
}

void ClubMissionUI::Init() {
  Grid->onFill = {this, &ClubMissionUI::Fill};
  UIUtil::SetButtonEnable(button_Allreceive, false);
}

void ClubMissionUI::Apply() {
  constexpr StringId kAboutOwnMissions{951010}, kAboutClubMissions{951011};
  UIUtil::SetLabel(label_Notice, type == ClubMissionUI::Type::Daily ? kAboutOwnMissions : kAboutClubMissions);
  for (ClubMissionUI::Type each : {ClubMissionUI::Type::Daily, ClubMissionUI::Type::Weekly}) {
    const Ref<Toggle>& toggle = At(toggles, each);
    UIUtil::SetToggle(toggle, true, TitleOf(each));
    toggle->SetQuietly(each == type);
  }
  Scroll->ResetPosition();
  Grid->SetCount(Count(MissionsOf(type)));
  UIUtil::SetButtonEnable(button_Allreceive, !ClubManager::Inst().mission.GetClearReward(type).empty());
}

void ClubMissionUI::Fill(Object& row, int /*place*/, int index) {
  const Club::MissionData& mission = At(MissionsOf(type), index);
  row.Get<MissionItemUI>()->Apply(RowOf(mission), {this, [this, mission] { Press(mission); }});
}

void ClubMissionUI::Press(const Club::MissionData& mission) {
  if (mission.state() == MissionState::Reward) return Claim({mission.uID});
  onMove(mission.data->scene, mission.data->subScene);
}

void ClubMissionUI::Claim(std::vector<int> uIDs) {
  (type == ClubMissionUI::Type::Daily ? onDailyReward : onWeeklyReward)(std::move(uIDs));
}

void ClubMissionUI::Select(Type chosen) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  type = chosen;
  Apply();
}

void ClubMissionUI::OnAllReceive() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  std::vector<int> claimable = ClubManager::Inst().mission.GetClearReward(type);
  if (!claimable.empty()) Claim(std::move(claimable));
}
