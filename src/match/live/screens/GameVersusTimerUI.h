#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class ControlTimerUI;

/// Shows the seconds that are left to choose a pitch in a live match.
class GameVersusTimerUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  using PlayScreen::OnUpdate;
  void OnUpdate(StateType) override { Refresh(); }
  void Refresh();

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override { Refresh(); }

  /// The clock while the user bats, and the one while they pitch.
  Ref<ControlTimerUI> item_TimerUI_B, item_TimerUI_P;
};
