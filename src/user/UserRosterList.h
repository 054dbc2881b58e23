#pragma once

#include "team/roster/Roster.h"

/// Another user's rosters, in the order in which they arrived.
class UserRosterList {
 public:
  int rosterCount() const { return Count(rosters); }
  const Ptr<Roster>& operator[](int index) const { return At(rosters, index); }
  void Cleanup() { rosters.clear(); }

  Ptr<Roster> FindRoster(int rosterNo) const { return AtOrEmpty(rosters, PlaceOf(rosterNo)); }
  bool IsValidRoster(int rosterNo) const { return PlaceOf(rosterNo) < rosterCount(); }
  /// The new roster, or the one that has this number already.
  Ptr<Roster> BuildRoster(int rosterNo);
  /// Null when the roster was taken in; else the one that has its number already.
  Ptr<Roster> BuildRoster(Ptr<Roster> roster);
  /// With `isRotation` the first follows the last, and an unknown number.
  Ptr<Roster> NextRoster(int rosterNo, bool isRotation) const;

  std::vector<Ptr<Roster>> rosters;

 private:
  /// The count when there is no such roster.
  int PlaceOf(int rosterNo) const;
};
