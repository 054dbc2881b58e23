#include "social/missions/achievements/AchievementDetailInfo.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "social/missions/achievements/AchievementManager.h"
#include "social/missions/tables/MissionAchievementTBL.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AchievementDetailInfo)
TEMPLATE("Mission/AchievementLevel", AchievementDetail_Item)

using namespace Manage::Utility;

void AchievementDetail_Item::Describe(Fields& f) {
  FIELDS(label_level, label_count, sprite_state, sprite_select, sprite_complete, itemUI);
  METHOD(OnClick);
}

void AchievementDetail_Item::Apply(const AchievementData& data, int _index) {
  constexpr StringId kTimes{954009};
  index = _index;
  const MissionAchievementData& row = *data.missionAchieveData;
  UIUtil::SetLabel(label_level, Format("Lv.{0}", index + 1));
  UIUtil::SetLabel(label_count, GetStringFormat(kTimes, row.nMission_Condition[index]));
  itemUI->Apply({row.nReward_Item[index], 0}, false);

  bool isRewarded = index < data.nClearLevel, isNext = index == data.nClearLevel;
  bool isReached = isRewarded || (isNext && data.state == AchievementState::Reward);
  UIColor state = isReached ? CustomColor::Color_17 : isNext ? CustomColor::Color_21 : CustomColor::Color_09;
  for (const Ref<Sprite>& sprite : sprite_state) UIUtil::SetColor(sprite, state);
  for (const Ref<Label>& label : {label_level, label_count})
    UIUtil::SetColor(label, isRewarded || isNext ? CustomColor::Color_07 : CustomColor::Color_11);
  UIUtil::SetActive(sprite_complete, isRewarded);
}

void AchievementDetail_Item::Select(bool bSelect) { UIUtil::SetActive(sprite_select, bSelect); }

void AchievementDetailInfo::Describe(Fields& f) {
  FIELDS(label_detailTitle, label_detailDesc, label_detailCountCurrent, label_detailCountMax, label_detailReward,
         button_Reward, detailItem);
  METHOD(OnReward);
  METHOD(OnClose);
}

void AchievementDetailInfo::Apply(Ptr<AchievementData> data) {
  SetActive(true);
  CurrentData = std::move(data);
  Refresh();
}

void AchievementDetailInfo::Refresh() {
  if (!CurrentData) return;
  for (int index = 0; const Ref<AchievementDetail_Item>& level : detailItem) {
    level->ClickAction = {this, &AchievementDetailInfo::OnSelectAction};
    level->Apply(*CurrentData, index++);
  }
  OnSelectAction(std::min(CurrentData->nClearLevel, MissionAchievementData::maxLevel - 1));
}

void AchievementDetailInfo::OnSelectAction(int index) {
  const MissionAchievementData& row = *CurrentData->missionAchieveData;
  int goal = At(row.nMission_Condition, index);
  UIUtil::SetLabel(label_detailTitle, row.szMission_Small_Name);
  UIUtil::SetLabel(label_detailDesc, GetStringFormat(row.szMission_Text, goal));
  UIUtil::SetLabel(label_detailReward, GetItemName(row.nReward_Item[index], row.nReward_Count[index]));
  UIUtil::SetLabel(label_detailCountCurrent, std::to_string(CurrentData->nProgress));
  UIUtil::SetLabel(label_detailCountMax, Format("/{0}", goal));
  UIUtil::SetButtonEnable(button_Reward, index == CurrentData->nClearLevel && CurrentData->nProgress >= goal);
  for (int level = 0; const Ref<AchievementDetail_Item>& each : detailItem) each->Select(level++ == index);
}

bool AchievementDetailInfo::isClaimable() const { return button_Reward->enabled(); }

void AchievementDetailInfo::OnReward() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  rewardAction(CurrentData->UID, CurrentData->nClearLevel);
}

void AchievementDetailInfo::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  Hide();
}
