/*
 * Keeps rosters in order of arrival and refuses a second one with the same number. Searches by
 * number go through `PlaceOf`, whose result equals the count when nothing is found.
 */
#include "user/UserRosterList.h"

Ptr<Roster> UserRosterList::BuildRoster(int rosterNo) {
  BuildRoster(MakePtr<Roster>(rosterNo));
  return FindRoster(rosterNo);
}

Ptr<Roster> UserRosterList::BuildRoster(Ptr<Roster> roster) {
  if (!roster) return nullptr;
  Ptr<Roster> held = FindRoster(roster->rosterNo);
  if (held) {
    Log::Error("[ROSTER] roster({0}) is exists!", held->rosterNo);
  } else {
    rosters.push_back(std::move(roster));
  }
  return held;
}

Ptr<Roster> UserRosterList::NextRoster(int rosterNo, bool isRotation) const {
  // For rosters 4 and 7, the one after 7 has place 2, which is past the end: with rotation that
  // becomes 4, without it null.
  int next = PlaceOf(rosterNo) + 1;
  return AtOrEmpty(rosters, isRotation && next >= rosterCount() ? 0 : next);
}

int UserRosterList::PlaceOf(int rosterNo) const {
  return static_cast<int>(std::ranges::find(rosters, rosterNo, &Roster::rosterNo) - rosters.begin());
}
