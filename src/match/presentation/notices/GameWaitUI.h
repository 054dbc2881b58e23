#pragma once

#include "match/presentation/hosts/PlayScreen.h"

/// Shown to users who come back into a running live match: the inning, and which team bats. They play again from the
/// next batter on.
class GameWaitUI : public PlayScreen {
 public:
  void OnExit(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
};
