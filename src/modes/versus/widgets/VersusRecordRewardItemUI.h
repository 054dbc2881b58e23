#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct VersusInfo;

/// One step on the bar of a record mission.
// Partial: only as the result screens show it, without its reward.
class VersusRecordRewardItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void MatchRewardApply(const VersusInfo& vsInfo, int index);
  /// Lit from its target on.
  void SetMatchScoreColor(int score);

 private:
  Ref<Label> label_Target;
  Ref<Sprite> sprite_Target;
  int nTargetPoint = 0;
};
