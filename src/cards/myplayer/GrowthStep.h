#pragma once

#include "cards/PlayerEnums.h"

class MyPlayerBase;

/// Play points, which a created player earns in matches, buy growth step by step. This is the next step, for a stat of
/// the player or for one value of a pitch.
struct GrowthStep {
  static std::vector<GrowthStep> OfPlayer(const MyPlayerBase& player);
  /// The steps of all pitches, the best pitch first. Before those of each pitch comes an entry without a stat, as a
  /// heading.
  static std::vector<GrowthStep> OfPitches(const MyPlayerBase& player);

  bool isHeading() const { return stat == PlayerAddStat::Max; }
  bool IsSame(const GrowthStep& other) const { return pitchType == other.pitchType && stat == other.stat; }

  /// Both are 0 for a stat of the player.
  int pitchID = 0, pitchType = 0;
  PlayerAddStat stat = PlayerAddStat::Max;
  /// The value without growth, and the growth.
  int value = 0, grown = 0;
  /// The price in play points; 0 if there is nothing left to grow.
  int needPoint = 0;
};
