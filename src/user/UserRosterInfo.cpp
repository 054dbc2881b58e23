/*
 * Answers questions about the lineups of another user. Each getter finds the roster by its number
 * and hands the rest of the question to it, and a missing roster gives null or an empty list.
 * Callers therefore need not check `IsValidRoster` first, but cannot tell from an empty list alone
 * whether the roster exists.
 */
#include "user/UserRosterInfo.h"

// Drops the rosters of an earlier use, but leaves the user's name, team and other fields as they
// are. The result is always true.
bool UserRosterInfo::Initialize() {
  Cleanup();
  return true;
}

Ptr<PlayerBase> UserRosterInfo::GetLineupPitcher(int rosterNo, int uID) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupPitcher(uID) : nullptr;
}

Ptr<PlayerBase> UserRosterInfo::GetLineupBatter(int rosterNo, int uID) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatter(uID) : nullptr;
}

Ptr<PlayerBase> UserRosterInfo::GetLineupBatter(int rosterNo, int uID, int starter) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatter(uID, starter) : nullptr;
}

// `index` is a place in the lineup and goes to the roster unchecked, unlike `uID` in the getters
// above, which names a card.
Ptr<PlayerBase> UserRosterInfo::GetLineupPitcherByIndex(int rosterNo, int index) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupPitcherByIndex(index) : nullptr;
}

Ptr<PlayerBase> UserRosterInfo::GetLineupBatterByIndex(int rosterNo, int index) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatterByIndex(index) : nullptr;
}

Ptr<PlayerBase> UserRosterInfo::GetLineupBatterByIndex(int rosterNo, int index, int starter) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatterByIndex(index, starter) : nullptr;
}

Roster::Cards UserRosterInfo::GetLineupPitchers(int rosterNo) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupPitchers() : Roster::Cards();
}

Roster::Cards UserRosterInfo::GetLineupBatters(int rosterNo) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatters() : Roster::Cards();
}

Roster::Cards UserRosterInfo::GetLineupBatters(int rosterNo, int starter) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatters(starter) : Roster::Cards();
}

Roster::Cards UserRosterInfo::GetLineupPlayer(int rosterNo) const {
  Roster::Cards players = GetLineupPitchers(rosterNo);
  // The list of batters is a temporary, so its elements can be moved out. With 2 pitchers and 3
  // batters, the batters take the places 2 to 4.
  std::ranges::move(GetLineupBatters(rosterNo), std::back_inserter(players));
  return players;
}
