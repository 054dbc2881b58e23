#pragma once

#include "modes/season/allstar/AllStarTeam.h"

namespace Match {
class DataManager;
}

namespace Season {

class PlayerPosRanking;

/// Picks the two sides of the all-star game from the halves of the league.
class AllStarFactory {
 public:
  /// Nothing when the ranking cannot fill a roster.
  static std::optional<AllStarTeam> BuildAllStarTeam(int teamID, const PlayerPosRanking& ranking);

  /// Also sets the game up. False, with the reason logged, when it cannot be held.
  bool Apply(Match::DataManager& matchMgr);
  bool isValid() const { return teams.size() == 2 && userTeamID > 0; }
  /// The user still owns every card of his that was picked.
  bool isValidUserPlayers() const;
  const AllStarTeam* FindTeam(int teamID) const;
  const AllStarTeam* userTeam() const { return FindTeam(userTeamID); }

  /// A, the visitor, and B.
  std::vector<AllStarTeam> teams;
  /// The side with the user's club.
  int userTeamID = 0;

 private:
  bool BuildTeam(bool first);
};

}  // namespace Season
