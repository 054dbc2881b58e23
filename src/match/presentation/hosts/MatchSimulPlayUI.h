#pragma once

#include "match/presentation/hosts/ComputerPlayHost.h"

class MatchSimulSituationUI;

/// The screens of a match in which the computer plays each deciding pitch on the field. No mode opens them.
class MatchSimulPlayUI : public ComputerPlayHost {
 public:
  NESTED_ENUM(MatchUI, int, GameMenu, ScoreBoard, HitResult, Situation, GetScore, InningChange, ChangeView, Lineup,
              SimulMenu, GameOption, PausePopup, Max)

  void Init() override;

 private:
  void OnLineup() override;

  Ref<MatchSimulSituationUI> situationUI;
};
