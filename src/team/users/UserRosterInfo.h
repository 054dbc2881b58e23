#pragma once

#include "cards/rosters/RosterList.h"

/// Who another user is, and that user's rosters.
class UserRosterInfo : public RosterList {
 public:
  int userIndex = 0;
  std::string userName;
  int userTeamNo = 0, userNation = 0, userDivision = 0;
};
