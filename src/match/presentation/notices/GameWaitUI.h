#pragma once

#include "match/presentation/hosts/PlayScreen.h"

/// Tells users who come into a running live match against another user how it stands. They take part from the next
/// batter on.
class GameWaitUI : public PlayScreen {
 public:
  void OnExit(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
};
