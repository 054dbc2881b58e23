#pragma once

#include "team/roster/RosterManager.h"

/// The user's choices for the matches that are played in turns.
// Partial: only what the login, the main menu and the card screens need.
class TurnVersusManager : public Singleton<TurnVersusManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy() {
    playRoster = Roster::defRosterNo;
    gradePoint = matchActivePoint = 0;
  }
  void RegLoad() { playRoster = RosterManager::Inst().GetRosterRegister("TurnVsRoster"); }

  int playRoster = Roster::defRosterNo;
  /// Of this week, and of the last match.
  int gradePoint = 0, matchActivePoint = 0;
};
