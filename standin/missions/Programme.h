#pragma once

#include "standin/deeds/Deeds.h"
#include "user/daily/MissionNewPlayerTBL.h"

namespace StandIn {

/// The missions of a user's first week, or of the week after a long absence. They are done one after the other. `Days`
/// knows when that week began.
struct Programme {
  static constexpr uint8_t kTerm = 1;

  int step() const { return rewarded + 1; }

  int rewarded = 0;
  /// What the user had done when that week began. All steps count from there, so a game also counts for the steps that
  /// are still to come.
  Deeds::Counts start;
  KEPT(rewarded, start)
};

/// The current step; null once all are rewarded.
const MissionNewPlayerData* StepOf(const User& user);
/// True if the user has done what the current step asks for.
bool HasStepReward(User& user);
/// Mails the reward of each step that the user has done and not claimed.
void MailStepRewards(User& user);
/// How often the user has done what the current step asks for, at most as often as it asks.
int StepCount(const User& user);

}  // namespace StandIn
