#pragma once

#include "modes/season/standings/Team.h"

namespace Season {

/// The clubs of a season, or some of them.
class TeamManager {
 public:
  void AddTeam(Ptr<Team> team);
  void Clear() { teams.clear(); }

  Ptr<Team> FindTeam(int tID) const;
  Ptr<Team> FindTeamBySeedNo(int seedNo) const;
  int teamCount() const { return Count(teams); }
  bool isValid() const { return !teams.empty(); }

  /// The clubs of that league, or all for league 0.
  std::vector<Ptr<Team>> TeamsOf(int league) const;
  /// The leagues, in the order of their first clubs.
  std::vector<int> leagues() const;

  std::vector<Ptr<Team>> teams;
};

}  // namespace Season
