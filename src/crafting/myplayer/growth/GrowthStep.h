#pragma once

#include "cards/PlayerEnums.h"

class MyPlayerBase;

/// What play points can raise next: one of a player's stats, or one value of one of his pitches.
struct GrowthStep {
  static std::vector<GrowthStep> OfPlayer(const MyPlayerBase& player);
  /// The best pitch first; each has a heading without a stat.
  static std::vector<GrowthStep> OfPitches(const MyPlayerBase& player);

  bool isHeading() const { return stat == PlayerAddStat::Max; }
  bool IsSame(const GrowthStep& other) const { return pitchType == other.pitchType && stat == other.stat; }

  /// 0 for a stat of his own.
  int pitchID = 0, pitchType = 0;
  PlayerAddStat stat = PlayerAddStat::Max;
  /// Without growth, and what has grown.
  int value = 0, grown = 0;
  /// 0 when it cannot grow any further.
  int needPoint = 0;
};
