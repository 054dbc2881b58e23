#pragma once

#include "engine/services/Preferences.h"

/// The challenges that are open to the user.
// Partial: only what the login, the main menu and the card screens need.
class ChallengeManager : public Singleton<ChallengeManager> {
 public:
  void Initialize() { challengeSeason = Preferences::GetInt("Challenge_Season"); }
  void SetPlayerPrefs(int season) {
    isActivePopup = season != Preferences::GetInt("Challenge_Season");
    if (!isActivePopup) return;
    Preferences::SetInt("Challenge_Season", season);
    challengeSeason = season;
  }

  /// The season that the user has last seen.
  int challengeSeason = 0;
  /// A new season is to be announced.
  bool isActivePopup = false;
};
