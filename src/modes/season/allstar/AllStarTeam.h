#pragma once

#include "cards/PlayerEnums.h"

namespace Season {

struct AllStarPlayer {
  /// 0 unless the card is the user's.
  int uniqueID = 0;
  int playerID = 0, playerNO = 0, teamID = 0;
  PlayerPosition position = PlayerPosition::None;
  /// His batting or pitching slot.
  int lineup = -1;
  bool isMyPlayer = false, isAwakening = false;
  PotentialGrade potentialGrade = PotentialGrade::None;
};

// Partial: only what a match team is built from.
/// The players picked for one side of the all-star game.
struct AllStarTeam {
  int teamID = 0;
  std::vector<AllStarPlayer> players;
};

}  // namespace Season
