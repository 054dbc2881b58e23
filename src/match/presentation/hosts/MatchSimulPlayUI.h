#pragma once

#include "match/presentation/hosts/ComputerPlayHost.h"

class MatchSimulSituationUI;

/// The screens of a match that the computer plays, and of which only the last pitch of each at-bat is shown. Only a
/// test opens them.
class MatchSimulPlayUI : public ComputerPlayHost {
 public:
  NESTED_ENUM(MatchUI, int, GameMenu, ScoreBoard, HitResult, Situation, GetScore, InningChange, ChangeView, Lineup,
              SimulMenu, GameOption, PausePopup, Max)

  void Init() override;

 private:
  void OnLineup() override;

  Ref<MatchSimulSituationUI> situationUI;
};
