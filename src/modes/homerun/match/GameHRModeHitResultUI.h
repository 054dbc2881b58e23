#pragma once

#include "match/core/UIEvent.h"
#include "modes/homerun/match/HRModeScreen.h"

class Label;

/// One thing that a swing has scored.
class GameHRModeHitResultItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// A count above 0 leads the line.
  void Set(int points, int count, int rate, float distance);

  HRGameResult enum_Result = HRGameResult::Hit;

 private:
  Ref<Label> label_Text, label_Dist, label_Point;
  Ref<Object> object_Point;
};

/// All that the last swing has scored.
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
  /// A home run's distance, which runs up while the ball flies.
  Ref<Label> label_Flight;
};
