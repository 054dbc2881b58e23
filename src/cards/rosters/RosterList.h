#pragma once

#include "cards/rosters/Roster.h"

/// A user's rosters, in the order in which they arrived.
class RosterList {
 public:
  int rosterCount() const { return Count(rosters); }
  bool isValid() const { return !rosters.empty(); }
  Ptr<Roster> operator[](int index) const { return AtOrEmpty(rosters, index); }
  bool Initialize();
  void Destroy() { Cleanup(); }
  void Cleanup() { rosters.clear(); }

  Ptr<Roster> FindRoster(int rosterNo) const { return AtOrEmpty(rosters, PlaceOf(rosterNo)); }
  bool IsValidRoster(int rosterNo) const { return PlaceOf(rosterNo) < rosterCount(); }
  /// Returns the roster with this number, and creates it if there is none.
  Ptr<Roster> BuildRoster(int rosterNo);
  /// Adds the roster and gives null; if its number is taken, gives the roster that has it.
  Ptr<Roster> BuildRoster(Ptr<Roster> roster);
  /// Returns the next roster. With `isRotation` that is the first one if `rosterNo` is the last or an unknown one.
  Ptr<Roster> NextRoster(int rosterNo, bool isRotation) const;

  // These return nothing for a roster that the user does not have. The overloads with `starter` use the batting order
  // without a designated hitter, in which that starting pitcher bats.
  Ptr<PlayerBase> GetLineupPitcher(int rosterNo, int uID) const;
  Ptr<PlayerBase> GetLineupBatter(int rosterNo, int uID) const;
  Ptr<PlayerBase> GetLineupBatter(int rosterNo, int uID, int starter) const;
  Ptr<PlayerBase> GetLineupPitcherByIndex(int rosterNo, int index) const;
  Ptr<PlayerBase> GetLineupBatterByIndex(int rosterNo, int index) const;
  Ptr<PlayerBase> GetLineupBatterByIndex(int rosterNo, int index, int starter) const;
  Roster::Cards GetLineupPitchers(int rosterNo) const;
  Roster::Cards GetLineupBatters(int rosterNo) const;
  Roster::Cards GetLineupBatters(int rosterNo, int starter) const;
  /// The pitchers, then the batters.
  Roster::Cards GetLineupPlayer(int rosterNo) const;

  std::vector<Ptr<Roster>> rosters;

 private:
  /// The roster's index; `rosterCount()` if there is no such roster.
  int PlaceOf(int rosterNo) const;
};
