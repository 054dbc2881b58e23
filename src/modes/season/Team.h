#pragma once

namespace Season {

/// One team of a season's league.
// Partial: only what the login, the main menu and the card screens need.
struct Team {
  int teamID = 0;
  bool isUserTeam = false;
};

}  // namespace Season
