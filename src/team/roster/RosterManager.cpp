#include "team/roster/RosterManager.h"

#include "app/helpers/Debug.h"
#include "engine/services/Preferences.h"

bool RosterManager::Initialize() {
  Destroy();
  return true;
}

Ptr<Roster> RosterManager::BuildRoster(int rosterNo) {
  if (Ptr<Roster> roster = FindRoster(rosterNo)) {
    Debug::LogErrorFormat("[ROSTER] roster({0}) is exists!", rosterNo);
    return roster;
  }
  return rosters.emplace_back(MakePtr<Roster>(rosterNo));
}

Ptr<Roster> RosterManager::FindRoster(int rosterNo) const {
  auto* found = FindIf(rosters, [&](const Ptr<Roster>& roster) { return roster->rosterNo == rosterNo; });
  return found ? *found : nullptr;
}

int RosterManager::GetRosterRegister(const std::string& name) const {
  int rosterNo = Preferences::GetInt(name, Roster::defRosterNo);
  return IsValidRoster(rosterNo) ? rosterNo : Roster::defRosterNo;
}

Roster::Cards RosterManager::GetLineupPitchers(int rosterNo) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupPitchers() : Roster::Cards();
}

Roster::Cards RosterManager::GetLineupBatters(int rosterNo) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatters() : Roster::Cards();
}

Roster::Cards RosterManager::GetLineupBatters(int rosterNo, int starter) const {
  Ptr<Roster> roster = FindRoster(rosterNo);
  return roster ? roster->GetLineupBatters(starter) : Roster::Cards();
}
