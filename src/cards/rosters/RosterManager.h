#pragma once

#include "cards/rosters/RosterList.h"

/// The signed-in user's rosters.
class RosterManager : public Singleton<RosterManager>, public RosterList {
 public:
  /// The roster number that the preferences keep under `name`. If the user has no such roster, the number of the
  /// default one.
  int GetRosterRegister(const std::string& name) const;
};
