/*
 * Fills the panel from one SeasonInfo: the season level selects a row of rewards, and the points
 * decide which of its steps are reached. Apply gives the same level and points to the reward list
 * and to the gauge, so the two agree. The list of deeds comes from a table of its own and does not
 * depend on the user. Slots without data are hidden.
 */
#include "modes/season/progress/SeasonActionPointInfoUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/Sprite.h"
#include "modes/season/SeasonInfo.h"
#include "modes/season/tables/SeasonActionPointTables.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonActionPointInfoUI)

using Manage::Utility::GetMoneyText;

// A step counts from exactly its own points: with steps at 100 and 200, 199 points give the first
// reward only. A level without a row gives an empty list.
std::vector<ItemUnit> SeasonActionPointInfoUI::ReachedRewards(const SeasonInfo& sInfo) {
  std::vector<ItemUnit> rewards;
  if (auto* row = SeasonActionPointRewardTBL::Find(sInfo.seasonLevel())) {
    for (const auto& step : row->step) {
      if (step.actionPoint <= sInfo.actionPoint) rewards.push_back(step.rewardItem);
    }
  }
  return rewards;
}

void SeasonActionPointInfoUI::RewardStepSlotUI::Describe(Fields& f) {
  FIELDS(slot_root, goItem, label_point, sprite_point);
}

void SeasonActionPointInfoUI::PointInfoSlotUI::Describe(Fields& f) { FIELDS(slot_root, label_type, label_value); }

void SeasonActionPointInfoUI::Describe(Fields& f) {
  FIELDS(label_point, slider_point, uxRewardItems, uxRewardStepSlots, uxActionPointInfo);
}

void SeasonActionPointInfoUI::Apply(const SeasonInfo& sInfo) {
  UIUtil::SetLabel(label_point, GetMoneyText(sInfo.actionPoint));
  uxRewardItems->Apply(ReachedRewards(sInfo));
  SetActionPointStep(sInfo.seasonLevel(), sInfo.actionPoint);
  SetActionPointDesc();
}

void SeasonActionPointInfoUI::SetActionPointStep(int level, int userActionPoint) {
  const SeasonActionPointRewardData* row = SeasonActionPointRewardTBL::Find(level);
  // With a maximum of 400, 100 points give 0.25. Without a row the share is 0 and the null pointer
  // stays untouched.
  auto share = [&](int points) { return row ? float(points) / float(row->GetMaxActionPoint()) : 0; };
  UIUtil::SetProgressBar(slider_point, share(userActionPoint));
  for (int i = 0; i < Count(uxRewardStepSlots); ++i) {
    const RewardStepSlotUI& slot = uxRewardStepSlots[i];
    slot.slot_root->SetActive(row && At(row->step, i).rewardItem.isValid());
    // Beyond this line the row is known to exist, because a missing row has just hidden the slot.
    if (!slot.slot_root->activeSelf()) continue;
    const auto& step = At(row->step, i);
    UIColor color = step.actionPoint <= userActionPoint ? CustomColor::Color_20 : CustomColor::Color_12;
    // Uses the same scale as the bar, so the slot ends where the fill would stand at that many
    // points.
    slot.slot_root->box.wish[0] = {Extent::Kind::Fraction, share(step.actionPoint)};
    UIUtil::SetLabel(slot.label_point, GetMoneyText(step.actionPoint));
    UIUtil::SetColor(slot.sprite_point, color);
    Unit::ItemUnitUI::Apply(slot.goItem, step.rewardItem, {.isOnlyValue = true}, &ItemToolTip::Inst());
  }
}

void SeasonActionPointInfoUI::SetActionPointDesc() {
  const auto& deeds = SeasonActionPointTBL::Rows();
  for (int i = 0; i < Count(uxActionPointInfo); ++i) {
    const PointInfoSlotUI& slot = uxActionPointInfo[i];
    // The index is tested before the table is read. Slot and table row share an index, so a deed
    // worth no points leaves its slot hidden.
    slot.slot_root->SetActive(i < Count(deeds) && deeds[i].actionPoint >= 1);
    if (!slot.slot_root->activeSelf()) continue;
    UIUtil::SetLabel(slot.label_type, StringId{deeds[i].actionStringID});
    UIUtil::SetLabel(slot.label_value, std::to_string(deeds[i].actionPoint));
  }
}
