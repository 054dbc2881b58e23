#pragma once

#include "match/simulation/records/IRecord.h"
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

/// Who would get the season's awards, were it to end today.
class PlayerAwardManager {
 public:
  void ClearPlayerAwards() { lstPlayerAwards.clear(); }
  bool isValid() const { return !lstPlayerAwards.empty(); }

  /// False when one of the awards has found nobody.
  bool ApplyPlayerPosAwards(PlayerPosRanking& rank, int userTeamID);
  /// The champion's best player of the post-season.
  bool ApplyFinalSerisMVP(const Team* winner);
  /// In place of its former holder; false for nobody.
  bool AddPlayerPosAward(PlayerAwardType type, const Ptr<PlayerPoint>& player);

  /// Null also when the user has parted with the winner's card.
  const PlayerAwardInfo* GetPlayerAwardInfo(PlayerAwardType type, int ranking = 1) const;
  const PlayerAwards& GatherAwardPlayers() const { return lstPlayerAwards; }
  PlayerAwards GatherAwardPlayersOfTeam(int teamID) const;
  PlayerAwards GatherGoldenGloveOfTeam(int teamID) const;

  PlayerAwards lstPlayerAwards;
};

}  // namespace Season
