#pragma once

#include "cards/StatUnit.h"
#include "league/MatchTypes.h"

// In the tutorial match a script sets these values. In all others they come from the cards or are random.
namespace Match {

/// The players' stats and their fitness for each position.
class StatForceData {
 public:
  void Reset() { *this = {}; }

  void SetStat(int playerID, PlayerAddStat stat, int value, bool bAway);
  /// Returns 0 for a player without forced stats.
  int GetStat(int playerID, PlayerAddStat stat, bool bAway) const;
  /// Sets the player's fitness for every position; only the first call for a player counts.
  void SetPosition(int playerID, bool bAway, const PositionValues& position);
  /// Returns -1 for a player without a forced fitness.
  int GetPosition(int playerID, PlayerPosition position, bool bAway) const;

  bool isHomeAdjust = false, isAwayAdjust = false;

 private:
  Map<int, StatUnit> awayStatData, homeStatData;
  Map<int, PositionValues> awayPosition, homePosition;
};

struct PitchForceData {
  void Reset() { *this = {}; }

  PitchRelease pitchRelease = PitchRelease::Max;
  PitchType pitchType = PitchType::Pitch1;
  Vec3 pitchPosition{0};
  bool isForceRelease = false, isForcePitch = false, isHitByPitch = false, isBalls = false;
};

struct HitForceData {
  void Reset() { *this = {}; }

  Vec3 hitPosition{0, 0, 1};
  float LHValue = 0, LRValue = 0, hitForce = 0;
  bool isForceHit = false, isHitMiss = false;
};

struct RunForceData {
  /// Does nothing, because the delay applies to the whole tutorial match.
  void Reset() {}

  float StealDelayTime = 0;
};

}  // namespace Match
