#pragma once

#include "modes/season/allstar/AllStarTeam.h"

namespace Match {
class DataManager;
}

namespace Season {

class PlayerPosRanking;

/// Picks the two sides of the all-star game, one from each half of the league.
class AllStarFactory {
 public:
  /// Fills a side's roster; nothing if the ranking has too few players.
  static std::optional<AllStarTeam> BuildAllStarTeam(int teamID, const PlayerPosRanking& ranking);

  /// Picks both sides and sets the game up. False, with the reason logged, if it cannot be held.
  bool Apply(Match::DataManager& matchMgr);
  bool isValid() const { return teams.size() == 2 && userTeamID > 0; }
  /// True if the user still owns every card of theirs that was picked.
  bool isValidUserPlayers() const;
  const AllStarTeam* FindTeam(int teamID) const;
  const AllStarTeam* userTeam() const { return FindTeam(userTeamID); }

  /// First side A, which is the visitor, then side B.
  std::vector<AllStarTeam> teams;
  /// The side for which the user's club plays.
  int userTeamID = 0;

 private:
  bool BuildTeam(bool first);
};

}  // namespace Season
