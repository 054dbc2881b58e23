#pragma once

#include "team/roster/RosterList.h"

/// The signed-in user's rosters.
class RosterManager : public Singleton<RosterManager>, public RosterList {
 public:
  /// The number kept in the preferences under `name`, or the default roster when the user has no such roster.
  int GetRosterRegister(const std::string& name) const;
};
