/*
 * Shows one target of a record mission and whether a score reaches it. `SetTarget` has to run
 * before `SetMatchScoreColor`, which compares with the stored target and can then be called alone
 * whenever the score changes.
 */
#include "modes/versus/widgets/VersusRecordRewardItemUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/versus/VersusInfo.h"
#include "modes/versus/widgets/HistoryRankInfoItemUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemUnit.h"

TEMPLATE("Match/MatchRewardMissionStep", VersusRecordRewardItemUI)

constexpr UIColor kReachedText{201, 171, 120}, kYellow{255, 173, 36}, kGrey{100, 100, 100}, kArrowGrey{141, 141, 141};

void VersusRecordRewardItemUI::Describe(Fields& f) {
  FIELDS(label_Target, sprite_Target, sprite_TargetBG, sprite_Clear, uiReward);
}

void VersusRecordRewardItemUI::Apply(const Versus::RecordMissionRewardInfo& step, int score) {
  // Meeting the target exactly is enough: 10 hits reach a target of 10.
  bool isReached = score >= step.nRecordTarget;
  SetTarget(step.nRecordTarget);
  SetMatchScoreColor(score);
  // Has to follow `SetMatchScoreColor`, whose grey for `sprite_Target` it replaces: here an open
  // step gets the lighter `kArrowGrey`.
  for (const auto& sprite : {sprite_Target, sprite_TargetBG})
    UIUtil::SetColor(sprite, isReached ? kYellow : kArrowGrey);
  UIUtil::SetActive(sprite_Clear, isReached);
  uiReward->ApplyReward({step.nRewardItem, step.nRewardCount});
}

void VersusRecordRewardItemUI::MatchRewardApply(const VersusInfo& vsInfo, int index) {
  // `sprite_TargetBG`, `sprite_Clear` and `uiReward` keep their state on this path.
  SetTarget(At(vsInfo.vsRecordMission.recordMissionRewardInfo, index).nRecordTarget);
  SetMatchScoreColor(vsInfo.vsCurrRecordMission.nRecordScore);
}

void VersusRecordRewardItemUI::SetTarget(int target) {
  // Kept as a number, because the label holds only text and later scores are compared with it.
  nTargetPoint = target;
  UIUtil::SetLabel(label_Target, std::to_string(target));
}

void VersusRecordRewardItemUI::SetMatchScoreColor(int score) {
  bool isReached = score >= nTargetPoint;
  UIUtil::SetColor(label_Target, isReached ? kReachedText : CustomColor::Color_07);
  UIUtil::SetColor(sprite_Target, isReached ? kYellow : kGrey);
}
