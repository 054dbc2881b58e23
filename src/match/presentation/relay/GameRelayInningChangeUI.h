#pragma once

#include "match/presentation/simulation/GameSimulInningChangeUI.h"

/// Announces the next half-inning of a match that is reported play by play. Unlike in its base class, the teams have
/// already changed sides when it is shown.
class GameRelayInningChangeUI : public GameSimulInningChangeUI {
  void Apply() override;
};
