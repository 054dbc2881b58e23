#include "social/missions/daily/DailyMissionUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/ads/ADTopFixItem.h"
#include "economy/ads/AdManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/missions/daily/MissionDailyManager.h"
#include "social/missions/tables/MissionDailyTBL.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Mission/DailyMissionUI", DailyMissionUI)

using namespace Manage::Utility;

namespace {

MissionRow RowOf(const MissionDailyData& mission) {
  const MissionDailyTBLData& data = *mission.m_data;
  return {.title = data.szMission_Name,
          .desc = Format("{0} ( {1}/{2} )", GetString(data.szMission_Text), mission.nCurCount, data.nMission_Condition),
          .rewards = {{data.nReward_Item, data.nReward_Count}},
          .count = mission.nCurCount,
          .goal = data.nMission_Condition,
          .state = mission.eState,
          .isLink = !data.isFinishMission()};
}

MissionRow RowOf(const MissionDailyEventData& event) {
  constexpr StringId kTodaysBonus{951008}, kReceiveRewards{951009};
  return {.title = GetStringFormat(kTodaysBonus, event.nMaxCount),
          .desc = GetStringFormat(kReceiveRewards, event.nMaxCount, event.nCurCount, event.nMaxCount),
          .rewards = {{event.nEventItemUID, event.nEventItemCount}},
          .count = event.nCurCount,
          .goal = event.nMaxCount,
          .state = MissionStateOf(event.nCurCount, event.nMaxCount, false),
          .isLink = false};
}

}  // namespace

void DailyMissionUI::Describe(Fields& f) {
  FIELDS(label_completeCount, Scroll, Grid, button_Allreceive, adBox);
  METHOD(OnAllReceive);
}

void DailyMissionUI::Init() {
  Grid->onFill = {this, &DailyMissionUI::Fill};
  UIUtil::SetButtonEnable(button_Allreceive, false);
  ApplyAD();
}

void DailyMissionUI::Refresh(const std::vector<MissionDailyData>& missions, const MissionDailyEventData& event) {
  ApplyAD();
  rows.clear();
  if (event.bIsEvent) rows.emplace_back(kEvent, RowOf(event));
  for (const MissionDailyData& mission : missions) rows.emplace_back(mission.m_data->nUID, RowOf(mission));
  Scroll->ResetPosition();
  Grid->SetCount(Count(rows));

  const MissionDailyManager& manager = MissionDailyManager::Inst();
  UIUtil::SetButtonEnable(button_Allreceive, manager.GetRewardCount() > 0);
  UIUtil::SetLabel(label_completeCount, Format("{0}/{1}", manager.GetCompleteCount(), Count(missions)));
}

void DailyMissionUI::Fill(Object& row, int /*place*/, int index) {
  const auto& [nUID, mission] = At(rows, index);
  row.Get<MissionItemUI>()->Apply(mission, {this, [this, nUID] { action(nUID); }});
}

void DailyMissionUI::ApplyAD() {
  Ptr<const ADTimeLimitData> limit = AdManager::Inst().GetTimeLimitData(ADTIMELIMIT::DailyMission);
  bool isShown = limit && limit->isEnable;
  UIUtil::SetActive(adBox, isShown);
  if (isShown) adBox->Apply(limit);
}

void DailyMissionUI::SetOnClickAD(Callback<> onClickAD) { adBox->onClickAD = std::move(onClickAD); }

void DailyMissionUI::OnAllReceive() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  AllReceiveAction();
}
