#pragma once

#include "modes/homerun/match/HRModeScreen.h"

class ClipPlayer;
class Label;
class UITweenNumber;

/// The user's points and the next goal, the number of home runs, and the last and the longest distance. A hit is only
/// added when the next pitch is due.
class GameHRModeRecordUI : public HRModeScreen {
 public:
  void Describe(Fields& f) override;

 private:
  bool IsShownIn(StateType state) const override { return IsAtBat(state); }
  void Apply() override;

  Ref<Label> label_GoalPoint, label_CurrPoint, label_HRCount, label_Distance;
  Ref<UITweenNumber> label_MyPoint;
  Ref<ClipPlayer> animation_Score;
  int shownPoint = 0;
};
