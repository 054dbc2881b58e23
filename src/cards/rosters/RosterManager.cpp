#include "cards/rosters/RosterManager.h"

#include "app/frame/AccountManagers.h"
#include "engine/services/Preferences.h"

ACCOUNT(RosterManager)

int RosterManager::GetRosterRegister(const std::string& name) const {
  int rosterNo = Preferences::GetInt(name, Roster::defRosterNo);
  return IsValidRoster(rosterNo) ? rosterNo : Roster::defRosterNo;
}
