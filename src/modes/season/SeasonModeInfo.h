#pragma once

#include "match/core/GameModeInfo.h"

// Partial: only what the players' skills and the guides ask.
/// Where in the season a match is played.
class SeasonModeInfo : public Match::GameModeInfo {
 public:
  Match::GameMode GetGameMode() const override { return Match::GameMode::Season; }
  bool isPennantRace() const { return seriesNo == 0; }

  int seriesNo = 0, seasonLevel = 0;
};
