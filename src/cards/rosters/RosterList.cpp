#include "cards/rosters/RosterList.h"

Ptr<Roster> RosterList::BuildRoster(int rosterNo) {
  BuildRoster(MakePtr<Roster>(rosterNo));
  return FindRoster(rosterNo);
}

Ptr<Roster> RosterList::BuildRoster(Ptr<Roster> roster) {
  if (!roster) return nullptr;
  Ptr<Roster> held = FindRoster(roster->rosterNo);
  if (held) {
    Log::Error("[ROSTER] roster({0}) is exists!", held->rosterNo);
  } else {
    rosters.push_back(std::move(roster));
  }
  return held;
}

Ptr<Roster> RosterList::NextRoster(int rosterNo, bool isRotation) const {
  int next = PlaceOf(rosterNo) + 1;
  return AtOrEmpty(rosters, isRotation && next >= rosterCount() ? 0 : next);
}

int RosterList::PlaceOf(int rosterNo) const {
  return static_cast<int>(std::ranges::find(rosters, rosterNo, &Roster::rosterNo) - rosters.begin());
}

bool RosterList::Initialize() {
  Cleanup();
  return true;
}

Ptr<PlayerBase> RosterList::GetLineupPitcher(int rosterNo, int uID) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupPitcher(uID) : nullptr;
}

Ptr<PlayerBase> RosterList::GetLineupBatter(int rosterNo, int uID) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatter(uID) : nullptr;
}

Ptr<PlayerBase> RosterList::GetLineupBatter(int rosterNo, int uID, int starter) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatter(uID, starter) : nullptr;
}

Ptr<PlayerBase> RosterList::GetLineupPitcherByIndex(int rosterNo, int index) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupPitcherByIndex(index) : nullptr;
}

Ptr<PlayerBase> RosterList::GetLineupBatterByIndex(int rosterNo, int index) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatterByIndex(index) : nullptr;
}

Ptr<PlayerBase> RosterList::GetLineupBatterByIndex(int rosterNo, int index, int starter) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatterByIndex(index, starter) : nullptr;
}

Roster::Cards RosterList::GetLineupPitchers(int rosterNo) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupPitchers() : Roster::Cards();
}

Roster::Cards RosterList::GetLineupBatters(int rosterNo) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatters() : Roster::Cards();
}

Roster::Cards RosterList::GetLineupBatters(int rosterNo, int starter) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatters(starter) : Roster::Cards();
}

Roster::Cards RosterList::GetLineupPlayer(int rosterNo) const {
  Roster::Cards players = GetLineupPitchers(rosterNo);
  std::ranges::move(GetLineupBatters(rosterNo), std::back_inserter(players));
  return players;
}
