#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class ControlTimerUI;

/// The seconds that are left to choose a pitch in a live match.
class GameVersusTimerUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  using PlayScreen::OnUpdate;
  void OnUpdate(StateType) override { Refresh(); }
  void Refresh();

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override { Refresh(); }

  /// While the user bats, and while he pitches.
  Ref<ControlTimerUI> item_TimerUI_B, item_TimerUI_P;
};
