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
  /// True after a long home run, until the ball has come down and the bonus is shown.
  bool isHomerun = false;
};
