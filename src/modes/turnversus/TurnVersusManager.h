#pragma once

#include "team/roster/RosterManager.h"

/// The user's choices for the matches that are played in turns.
class TurnVersusManager : public Singleton<TurnVersusManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy() { playRoster = Roster::defRosterNo; }
  void RegLoad() { playRoster = RosterManager::Inst().GetRosterRegister("TurnVsRoster"); }

  int playRoster = Roster::defRosterNo;
};
