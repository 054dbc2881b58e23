#pragma once

#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class GameObjectPool;
class Grid;
class Label;
class ProgressBar;
class VersusManager;
class VersusRecordRewardItemUI;
struct VersusInfo;
namespace Unit {
class TweenValue;
}

/// How far a versus match has brought the user in their current record mission, and the rewards won on the way. Such a
/// mission counts, for instance, hits; each of its steps is a target that earns a reward.
class MatchRewardRecordMissionUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override { recordItems.clear(); }
  /// Counts up from the score that was shown last, which `versusMgr` remembers.
  void Apply(VersusManager& versusMgr);

 private:
  void SetRewardItem(const VersusInfo& vsInfo);
  void ShowScore(float score);
  void OnFinishTweenProgress(float score);

  Ref<Label> label_Mission, label_Value, label_AllClearDesc;
  Ref<ProgressBar> uiProgressBar;
  Ref<Grid> uiGrid;
  Ref<Object> go_RewardScoreTemplate;
  Ref<Unit::TweenValue> tweenValueProgBar;
  /// How many seconds the bar moves.
  float fSpeed = 1;
  /// Keeps rounding errors from showing one too few.
  float fEpsilon = 0.1f;

  Ref<GameObjectPool> go_Pool;
  std::vector<Ref<VersusRecordRewardItemUI>> listItemUI;
  std::vector<ItemUnit> recordItems;
  /// The target of the last step.
  int nEndPoint = 0;
};
