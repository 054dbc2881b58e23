#pragma once

#include "match/simulation/SimulationResult.h"

/// A panel that shows one part of a simulated play, such as the ball's path over the field or the new score.
class RelayEffect {
 public:
  virtual ~RelayEffect() = default;

  virtual void OnPlay(SimulationResult result) = 0;
  /// Called in every frame until the panel has shown its part, and `isComplete` is true.
  virtual void OnPlaying() {}
  virtual bool isComplete() const = 0;
};
