#pragma once

#include "engine/services/Preferences.h"

/// The challenges that are open to the user.
// Partial: only what the login, the main menu and the card screens need.
class ChallengeManager : public Singleton<ChallengeManager> {
 public:
  void Initialize() { challengeSeason = Preferences::GetInt("Challenge_Season"); }

  /// The season that the user has last seen.
  int challengeSeason = 0;
};
