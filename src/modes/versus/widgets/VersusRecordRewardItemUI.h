#pragma once

#include "ui/screens/UIBase.h"

class HistoryRankInfoItemUI;
class Label;
class Sprite;
struct VersusInfo;
namespace Versus {
struct RecordMissionRewardInfo;
}

/// One step on the bar of a record mission: a target, such as a number of hits, and its reward.
class VersusRecordRewardItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the step with its reward, for the list of missions.
  void Apply(const Versus::RecordMissionRewardInfo& step, int score);
  /// Shows only the step's target, for the page after a match.
  void MatchRewardApply(const VersusInfo& vsInfo, int index);
  /// Lights the step if `score` has reached its target.
  void SetMatchScoreColor(int score);

 private:
  void SetTarget(int target);

  Ref<Label> label_Target;
  Ref<Sprite> sprite_Target, sprite_TargetBG, sprite_Clear;
  Ref<HistoryRankInfoItemUI> uiReward;
  int nTargetPoint = 0;
};
