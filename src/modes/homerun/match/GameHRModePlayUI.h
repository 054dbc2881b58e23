#pragma once

#include "match/presentation/hosts/PlayScreenHost.h"

/// Holds the screens of a homerun game.
class GameHRModePlayUI : public PlayScreenHost {
 public:
  NESTED_ENUM(MatchUI, int, Start, GameMenu, Timer, Record, BuffItem, HitResult, HRHitResult, SpecialBall, BullsEye,
              Burning, BatterAdmission, Option, Pause, Ending, Max)

  void Init() override;

 private:
  bool IsShownIn(StateType state) const override;
};
