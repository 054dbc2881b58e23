#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

/// Holds the screens of the derby's match.
class GameHRDerbyPlayUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, Start, Record, Reward, Timer, Concentrate, Result, GameMenu, Option, Pause, HitResult, Max)

  void Init() override;

 private:
  bool IsShownIn(StateType state) const override;
};
