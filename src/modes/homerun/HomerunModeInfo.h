#pragma once

#include "match/core/GameModeInfo.h"

/// A homerun game has no captions.
class HomerunModeInfo : public Match::GameModeInfo {
 public:
  explicit HomerunModeInfo(int bestPoint) : bestPoint(bestPoint) {}

  Match::GameMode GetGameMode() const override { return Match::GameMode::HomerunMode; }

  int bestPoint;
};
