#pragma once

#include "cards/records/IRecord.h"
#include "modes/season/awards/AwardTypes.h"

namespace Season {

class PlayerPosRanking;
class Team;
struct PlayerPoint;

struct PlayerAwardInfo {
  int uniqueID() const { return record->uID; }
  int playerID() const { return record->subID; }
  int teamID() const { return record->teamID; }

  PlayerAwardType type;
  Ptr<IRecord> record;
  int ranking = 1;
};

using PlayerAwards = std::vector<PlayerAwardInfo>;

/// The players who would get the season's awards if it ended today.
class PlayerAwardManager {
 public:
  void ClearPlayerAwards() { lstPlayerAwards.clear(); }
  bool isValid() const { return !lstPlayerAwards.empty(); }

  /// Gives out all awards; false if one of them has no winner.
  bool ApplyPlayerPosAwards(PlayerPosRanking& rank, int userTeamID);
  /// Gives an award to the champion's best player of the post-season.
  bool ApplyFinalSerisMVP(const Team* winner);
  /// Gives the award to that player instead of its former holder; false without a player.
  bool AddPlayerPosAward(PlayerAwardType type, const Ptr<PlayerPoint>& player);

  /// Null if nobody has the award, or if the user has parted with the winner's card.
  const PlayerAwardInfo* GetPlayerAwardInfo(PlayerAwardType type, int ranking = 1) const;
  const PlayerAwards& GatherAwardPlayers() const { return lstPlayerAwards; }
  PlayerAwards GatherAwardPlayersOfTeam(int teamID) const;
  PlayerAwards GatherGoldenGloveOfTeam(int teamID) const;

  PlayerAwards lstPlayerAwards;
};

}  // namespace Season
