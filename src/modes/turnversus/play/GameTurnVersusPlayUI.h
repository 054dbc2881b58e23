#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

class GameTurnVersusResultUI;

/// The screens before and after a turn of a turn-versus match.
class GameTurnVersusPlayUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, Start, Result, TurnResult, Max)

  void Init() override;

  Ref<GameTurnVersusResultUI> resultUI;

 private:
  bool IsShownIn(StateType state) const override;
};
