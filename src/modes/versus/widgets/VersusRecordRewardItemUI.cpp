#include "modes/versus/widgets/VersusRecordRewardItemUI.h"

#include "engine/scene/FieldList.h"
#include "modes/versus/VersusInfo.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchRewardMissionStep", VersusRecordRewardItemUI)

void VersusRecordRewardItemUI::Describe(Fields& f) { FIELDS(label_Target, sprite_Target); }

void VersusRecordRewardItemUI::MatchRewardApply(const VersusInfo& vsInfo, int index) {
  nTargetPoint = At(vsInfo.vsRecordMission.recordMissionRewardInfo, index).nRecordTarget;
  UIUtil::SetLabel(label_Target, std::to_string(nTargetPoint));
  SetMatchScoreColor(vsInfo.vsCurrRecordMission.nRecordScore);
}

void VersusRecordRewardItemUI::SetMatchScoreColor(int score) {
  constexpr UIColor kReachedText{201, 171, 120}, kYellow{255, 173, 36}, kGrey{100, 100, 100};
  bool isReached = score >= nTargetPoint;
  UIUtil::SetColor(label_Target, isReached ? kReachedText : CustomColor::Color_07);
  UIUtil::SetColor(sprite_Target, isReached ? kYellow : kGrey);
}
