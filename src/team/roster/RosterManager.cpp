/*
 * Reads a remembered roster number from the preferences, replacing an invalid one with
 * `defRosterNo`.
 */
#include "team/roster/RosterManager.h"

#include "engine/services/Preferences.h"

int RosterManager::GetRosterRegister(const std::string& name) const {
  int rosterNo = Preferences::GetInt(name, Roster::defRosterNo);
  return IsValidRoster(rosterNo) ? rosterNo : Roster::defRosterNo;
}
