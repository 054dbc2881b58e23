#pragma once

#include "match/presentation/simulation/GameSimulInningChangeUI.h"

/// In a relay the sides have changed already when this is announced.
class GameRelayInningChangeUI : public GameSimulInningChangeUI {
  void Apply() override;
};
