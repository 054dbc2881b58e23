#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

/// The screens before and after a turn of a turn-versus match.
// Partial: its layout lacks the two result screens.
class GameTurnVersusPlayUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, Start, Result, TurnResult, Max)

  void Init() override;

 private:
  bool IsShownIn(StateType state) const override;
};
