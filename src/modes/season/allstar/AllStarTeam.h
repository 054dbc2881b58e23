#pragma once

#include "cards/PlayerEnums.h"

namespace Season {

struct AllStarPlayer {
  /// The id by which the match knows the player.
  int matchID() const { return isMyPlayer ? uniqueID : playerID; }

  /// 0 unless the card is the user's.
  int uniqueID = 0;
  int playerID = 0;
  /// Shared by all cards of the same player; for a user-created player, the unique id.
  int playerNO = 0;
  /// The club that the player comes from.
  int teamID = 0;
  /// `Max` for a player on the bench.
  PlayerPosition position = PlayerPosition::None;
  /// The player's slot among the batters or the pitchers.
  int lineup = -1;
  bool isMyPlayer = false, isAwakening = false;
  PotentialGrade potentialGrade = PotentialGrade::None;
};

/// The players picked for one side of the all-star game: first the batters, then the pitchers, both in the order of
/// their slots.
struct AllStarTeam {
  int teamID = 0;
  std::vector<AllStarPlayer> players;
};

}  // namespace Season
