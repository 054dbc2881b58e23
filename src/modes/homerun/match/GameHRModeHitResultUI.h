#pragma once

#include "match/core/UIEvent.h"
#include "modes/homerun/match/HRModeScreen.h"

class Label;

/// A line with the points for one feat of a swing, such as a home run or a target that was hit.
class GameHRModeHitResultItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `count` is, for instance, the number of home runs in a row. The line begins with it if it is above 0.
  void Set(int points, int count, int rate, float distance);

  HRGameResult enum_Result = HRGameResult::Hit;

 private:
  Ref<Label> label_Text, label_Dist, label_Point;
  Ref<Object> object_Point;
};

/// The points that the last swing has scored, feat by feat.
class GameHRModeHitResultUI : public HRModeScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;
  using HRModeScreen::OnUpdate;
  void OnUpdate(StateType state) override;

 private:
  bool IsShownIn(StateType) const override { return true; }
  void HideRows();
  void OnHRHitResult(HRGameResult kind, int points, int count, int rate);

  std::vector<Ref<GameHRModeHitResultItem>> item_HitResults;
  /// The distance of a home run, which counts up while the ball flies.
  Ref<Label> label_Flight;
};
