#pragma once

#include "team/roster/Roster.h"

/// The signed-in user's rosters.
// Partial: only what the login, the main menu and the card screens need.
class RosterManager : public Singleton<RosterManager> {
 public:
  bool Initialize();
  void Destroy() { rosters.clear(); }

  bool isValid() const { return !rosters.empty(); }
  int rosterCount() const { return Count(rosters); }
  Ptr<Roster> operator[](int index) const { return AtOrEmpty(rosters, index); }

  /// The roster of that number, made when it is new.
  Ptr<Roster> BuildRoster(int rosterNo);
  Ptr<Roster> FindRoster(int rosterNo) const;
  bool IsValidRoster(int rosterNo) const { return static_cast<bool>(FindRoster(rosterNo)); }
  /// The number kept in the preferences under `name`, or the default roster when the user has no such roster.
  int GetRosterRegister(const std::string& name) const;

  // Empty for a roster that the user does not have.
  Roster::Cards GetLineupPitchers(int rosterNo) const;
  Roster::Cards GetLineupBatters(int rosterNo) const;
  Roster::Cards GetLineupBatters(int rosterNo, int starter) const;

  std::vector<Ptr<Roster>> rosters;
};
