#pragma once

#include "cards/PlayerEnums.h"

namespace Season {

struct AllStarPlayer {
  /// What his match team knows him by.
  int matchID() const { return isMyPlayer ? uniqueID : playerID; }

  /// 0 unless the card is the user's.
  int uniqueID = 0;
  int playerID = 0;
  /// The same for all cards of one man; a user-created player's unique id.
  int playerNO = 0;
  /// His own club.
  int teamID = 0;
  /// `Max` on the bench.
  PlayerPosition position = PlayerPosition::None;
  /// His batting or pitching slot.
  int lineup = -1;
  bool isMyPlayer = false, isAwakening = false;
  PotentialGrade potentialGrade = PotentialGrade::None;
};

/// The players picked for one side of the all-star game: the batters, then the pitchers, each by their slots.
struct AllStarTeam {
  int teamID = 0;
  std::vector<AllStarPlayer> players;
};

}  // namespace Season
