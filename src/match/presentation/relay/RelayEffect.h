#pragma once

#include "match/simulation/SimulationResult.h"

/// A panel that shows one part of a relay turn.
class RelayEffect {
 public:
  virtual ~RelayEffect() = default;

  virtual void OnPlay(SimulationResult result) = 0;
  /// Called in every frame until the panel is complete.
  virtual void OnPlaying() {}
  virtual bool isComplete() const = 0;
};
