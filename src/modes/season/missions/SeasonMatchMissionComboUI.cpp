/*
 * Draws the streak as a bar whose length stands for the highest rewarded streak, with a slot for
 * each reward at its proportional place. Slots up to the streak get the reached colour, and at
 * most the slot that the last game concerns gets the outcome mark, provided the goals ascend.
 * `ShowMissionMark` is shared with the mission popup.
 */
#include "modes/season/missions/SeasonMatchMissionComboUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "modes/season/tables/SeasonMissionTables.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonMatchMissionComboUI)
TEMPLATE("Season/Missions/ComboSlot", SeasonMatchMissionItemSlotUI)

using Manage::Utility::GetStringFormat;

static UIColor ColorOf(bool isReached) { return isReached ? CustomColor::Color_20 : CustomColor::Color_12; }

void ShowMissionMark(const Ref<Sprite>& sprite, MissionMark mark) {
  // `None` also gets the second sprite here, but the next line hides it.
  UIUtil::SetSprite(sprite, mark == MissionMark::Achieved ? "S_ICON_002" : "S_ICON_003");
  UIUtil::SetActive(sprite, mark != MissionMark::None);
}

void SeasonMatchMissionItemSlotUI::Describe(Fields& f) {
  FIELDS(sprite_Arrow, sprite_Achieve, label_Round, uxRewardItem);
}

void SeasonMatchMissionItemSlotUI::Apply(const SeasonGameMissionComboRewardData& step, bool isReached,
                                         MissionMark mark) {
  constexpr StringId kInARow{911034};
  uxRewardItem->Apply(step.rewardItem, false);
  uxRewardItem->SetToolTip(&ItemToolTip::Inst(), true);
  UIUtil::SetLabel(label_Round, GetStringFormat(kInARow, step.missionCombo), ColorOf(isReached));
  UIUtil::SetColor(sprite_Arrow, ColorOf(isReached));
  ShowMissionMark(sprite_Achieve, mark);
}

void SeasonMatchMissionComboUI::Describe(Fields& f) {
  FIELDS(label_ComboCount, sprite_ThumbBox, sprite_ThumbArrow, sprite_ProgressBox, progressBar_Rate, uiItem, barLength);
}

void SeasonMatchMissionComboUI::Apply(int combo, MissionMark outcome, int level) {
  constexpr StringId kMissedPlace{911202}, kStreak{911033};
  bool hasFailed = outcome == MissionMark::Failed;
  for (const auto& sprite : {sprite_ThumbBox, sprite_ThumbArrow, sprite_ProgressBox})
    UIUtil::SetColor(sprite, ColorOf(!hasFailed));
  auto steps = SeasonGameMissionComboRewardTBL::GetMissionRewards(level);
  // Without rewards there is no highest goal to divide by, so the slots, the label and the bar
  // keep their state.
  if (steps.empty()) return;

  // The last step must have the highest goal, so that it lies at the full length of the bar.
  auto shareOf = [&](int count) { return float(count) / float(steps.back()->missionCombo); };
  // After a failure, the place that was missed: a streak of 3 means that the fourth mission in a
  // row failed.
  int aimedFor = hasFailed ? combo + 1 : combo;
  for (int index = 0, formerGoal = 0; const auto& slot : uiItem) {
    // Gives null once the rewards run out, and the spare slots are hidden. Rewards beyond the
    // number of slots aren't shown.
    const SeasonGameMissionComboRewardData* step = AtOrEmpty(steps, index++);
    UIUtil::SetActive(slot, step != nullptr);
    if (!step) continue;
    int goal = step->missionCombo;
    // A failure marks the reward that the user was on the way to. With goals 3, 5 and 10 and a
    // streak of 3, `aimedFor` is 4, which lies above 3 and not above 5, so the slot of 5 is
    // marked. A success marks a slot only when the streak is exactly its goal: 5 marks the second
    // slot, 4 marks none.
    bool isMarked = hasFailed ? formerGoal < aimedFor && aimedFor <= goal : goal == combo;
    slot->Apply(*step, goal <= combo, isMarked ? outcome : MissionMark::None);
    // Position 0 is the middle of the bar. With a highest goal of 10 and a `barLength` of 400,
    // goal 3 lies at (0.3 - 0.5) * 400 = -80, and goal 10 at 200.
    slot->object().localPosition = {(shareOf(goal) - 0.5f) * barLength, 0, 0};
    formerGoal = goal;
  }
  UIUtil::SetLabel(label_ComboCount, GetStringFormat(hasFailed ? kMissedPlace : kStreak, aimedFor));
  // Uses `combo`, not `aimedFor`, so after a failure the bar shows the streak reached before it.
  UIUtil::SetProgressBar(progressBar_Rate, shareOf(combo));
}
