#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

class GameTurnVersusResultUI;

/// In turn versus, two users play a match by turns, and each plays the half-innings in which their own team bats. These
/// screens come before, during and after such a turn.
class GameTurnVersusPlayUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, Start, Result, TurnResult, Max)

  void Init() override;

  Ref<GameTurnVersusResultUI> resultUI;

 private:
  bool IsShownIn(StateType state) const override;
};
