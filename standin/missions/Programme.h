#pragma once

#include "social/missions/tables/MissionNewPlayerTBL.h"
#include "standin/deeds/Deeds.h"

namespace StandIn {

/// The missions of a user's first week, and of the one in which he is back, one after the other. The days of that week
/// are in `Days`.
struct Programme {
  static constexpr uint8_t kTerm = 1;

  int step() const { return rewarded + 1; }

  int rewarded = 0;
  /// His deeds when that week began. All steps count from there, so that no game is played for nothing.
  Deeds::Counts start;
  KEPT(rewarded, start)
};

/// The present step; null once all are rewarded.
const MissionNewPlayerData* StepOf(const User& user);
/// He has done what the present step asks for.
bool HasStepReward(User& user);
/// How often he has done what it asks for, at most as often as it asks.
int StepCount(const User& user);

}  // namespace StandIn
