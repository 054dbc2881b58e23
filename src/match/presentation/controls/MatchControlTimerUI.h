#pragma once

#include "engine/ui/Label.h"
#include "match/presentation/hosts/PlayScreen.h"

/// The pitch clock, in matches that use one.
class MatchControlTimerUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELD(label_Timer); }
  using PlayScreen::OnUpdate;
  void OnUpdate(StateType) override { Apply(); }

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::PitchAndSteal; }
  void Apply() override;

  Ref<Label> label_Timer;
};
