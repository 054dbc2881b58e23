#pragma once

#include "match/presentation/hosts/ComputerPlayHost.h"

class MatchRelaySituationUI;

/// The screens of a match that the simulator decides. They report it play by play, over an empty field.
class MatchRelayPlayUI : public ComputerPlayHost {
 public:
  NESTED_ENUM(MatchUI, int, GameMenu, ScoreBoard, HitResult, BallTrail, Situation, PitcherSituation, BatterSituation,
              GetScore, InningChange, ChangeView, Lineup, SimulMenu, GameOption, PausePopup, MiniMap, EffectManager,
              Max)

  void Init() override;

  Ref<MatchRelaySituationUI> situationUI;
};
