#pragma once

#include "match/presentation/simulation/GameSimulInningChangeUI.h"

/// Announces a change of sides in a relay, where it has already been made by then.
class GameRelayInningChangeUI : public GameSimulInningChangeUI {
  void Apply() override;
};
