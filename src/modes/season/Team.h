#pragma once

class TeamRecord;

namespace Season {

/// One team of a season's league.
// Partial: only what the login, the main menu and the card screens need.
struct Team {
  int teamID = 0;
  bool isUserTeam = false;
  /// Of its players, for this season.
  Ptr<TeamRecord> teamRecord;
};

}  // namespace Season
