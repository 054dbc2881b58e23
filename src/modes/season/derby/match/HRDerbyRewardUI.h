#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class CenterOnChild;
class Label;
class Sprite;
struct SeasonHomerunReward;
namespace Unit {
class ItemIconUI;
class ScrollViewUI;
}  // namespace Unit

/// The reward for one number of home runs.
class HRDerbyRewardItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const SeasonHomerunReward& step, bool isMoveObj);
  /// Updates whether the reward is earned. If the list has to scroll to it, the tick appears once it is in view.
  void SetRecv(int accHrCount);
  void OnCenter() const;

  bool isRecv = false, isMove = false;

 private:
  Ref<Unit::ItemIconUI> unit_ItemIcon;
  Ref<Label> label_HRCount;
  Ref<Sprite> sprite_CheckIcon;
  int hrCount = 0;
};

/// The rewards for the number of home runs, ticked off as they are reached. Also shows the distances of the batter's
/// last ball and of his longest.
class HRDerbyRewardUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;

 private:
  bool IsShownIn(StateType state) const override {
    return IsBetween(state, StateType::PitchAndSteal, StateType::Score);
  }
  void Apply() override;
  void RefreshRewardList(int accHrCount);
  void RefreshDistRecord(float currDist, float bestDist);
  void OnLateUpdate() override;
  void OnCenter();

  Ref<Label> label_DistanceInfo;
  Ref<Unit::ScrollViewUI> uiScrollView;
  Ref<CenterOnChild> uiCenter;
  Ref<Object> gameObject_RewardComplete, gameObject_Rematch;
  std::vector<Ref<HRDerbyRewardItemUI>> steps;
  bool isResetPos = false;
};
