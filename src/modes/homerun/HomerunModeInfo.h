#pragma once

#include "match/core/GameModeInfo.h"

/// Tells a match that it is a homerun game; such a game shows no captions.
class HomerunModeInfo : public Match::GameModeInfo {
 public:
  explicit HomerunModeInfo(int bestPoint) : bestPoint(bestPoint) {}

  Match::GameMode GetGameMode() const override { return Match::GameMode::HomerunMode; }

  int bestPoint;
};
