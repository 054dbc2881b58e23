#pragma once

#include "cards/PlayerEnums.h"
#include "league/UnitEnum.h"

class PlayerBase;

/// A player in a match, as card widgets show them: with the match's values in place of the card's own.
struct PlayerInMatch {
  Ptr<PlayerBase> card;
  bool isPitcher = false;
  int overall = 0;
  /// By `UnitEnum::PlayerStat`.
  std::array<float, ToInt(UnitEnum::PlayerStat::Max)> stats{};
  /// The average of each pitch, by `PitchType`.
  std::array<int, kPitchSlotCount> pitches{};
};
