#pragma once

#include "match/core/GameModeInfo.h"

/// Tells a match that it is a homerun game. Unlike other modes, this one puts no captions on the match's screens.
class HomerunModeInfo : public Match::GameModeInfo {
 public:
  explicit HomerunModeInfo(int bestPoint) : bestPoint(bestPoint) {}

  Match::GameMode GetGameMode() const override { return Match::GameMode::HomerunMode; }

  int bestPoint;
};
