#include "social/missions/achievements/AchievementItem.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "social/missions/tables/MissionAchievementTBL.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Mission/AchievementItem", AchievementItem)

void AchievementItem::Describe(Fields& f) {
  FIELDS(label_title, label_completecount, Complete, sprite_select, sprite_rewardable, go_NextLevel, label_desc,
         label_progress, pb_progress, itemUI);
  METHOD(OnClick);
}

void AchievementItem::Apply(Type _type, Ptr<AchievementData> _data, Callback<Type, Ptr<AchievementData>> _action) {
  type = _type;
  data = std::move(_data);
  action = std::move(_action);
  Refresh();
}

void AchievementItem::Refresh() {
  const AchievementManager& achievements = AchievementManager::Inst();
  const MissionAchievementData& row = *data->missionAchieveData;
  const std::array titles{row.szLarge_String, row.szNormal_String, row.szMission_Small_Name};
  UIUtil::SetLabel(label_title, At(titles, type));
  UIUtil::SetActive(sprite_rewardable, achievements.CheckStateReward(type, *data));
  bool isComplete = achievements.CheckStateAllComplete(type, *data);
  UIUtil::SetActive(Complete, isComplete || type == Type::Small);
  ShowLevel(isComplete ? MissionAchievementData::maxLevel : data->nClearLevel + 1, isComplete);

  go_NextLevel->SetActive(type == Type::Small);
  if (type == Type::Small) return ShowNextLevel();
  auto [done, all] = achievements.CountLevels(type, *data);
  ShowProgress(done, all);
}

void AchievementItem::ShowNextLevel() {
  const MissionAchievementData& row = *data->missionAchieveData;
  int level = std::min(data->nClearLevel, MissionAchievementData::maxLevel - 1), goal = row.nMission_Condition[level];
  UIUtil::SetLabel(label_desc, Manage::Utility::GetStringFormat(row.szMission_Text, goal));
  itemUI->Apply({row.nReward_Item[level], row.nReward_Count[level]}, false);
  ShowProgress(std::min(data->nProgress, goal), goal);
}

void AchievementItem::ShowProgress(int done, int goal) {
  UIUtil::SetProgressBar(pb_progress, float(done) / float(std::max(goal, 1)));
  UIUtil::SetLabel(label_progress, Format("{0:n0} / {1:n0}", done, goal));
}

void AchievementItem::ShowLevel(int level, bool isComplete) {
  UIUtil::SetColor(Complete, isComplete ? CustomColor::Color_17 : CustomColor::Color_09);
  UIUtil::SetLabel(label_completecount, Format("Lv.{0}", level),
                   isComplete ? CustomColor::Color_07 : CustomColor::Color_11);
}

void AchievementItem::Select(const Ptr<AchievementData>& selected) {
  bool isSelected = selected == data;
  UIUtil::SetActive(sprite_select, isSelected);
  if (type != Type::Large) UIUtil::SetColor(label_title, isSelected ? CustomColor::Color_07 : CustomColor::Color_04);
}

void AchievementItem::OnClick() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  action(type, data);
}
