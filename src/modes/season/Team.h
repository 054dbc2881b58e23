#pragma once

namespace Season {

/// One team of a season's league.
struct Team {
  int teamID = 0;
  bool isUserTeam = false;
};

}  // namespace Season
