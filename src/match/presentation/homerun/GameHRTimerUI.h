#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;

/// The clock of a home run contest, and the seconds that a long home run adds to it.
class GameHRTimerUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;
  void OnUpdate(StateType) override { Apply(); }

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  void OnAddTime();

  Ref<Label> label_Timer, label_AddTime;
  /// True from a long home run until its bonus is shown, when the ball has come down.
  bool isHomerun = false;
};
