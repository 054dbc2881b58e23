#pragma once

#include "modes/homerun/match/HRModeScreen.h"

class ClipPlayer;
class Label;
class UITweenNumber;

/// The score and its next goal, the home runs and the distances. A hit is added when the next pitch comes.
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
