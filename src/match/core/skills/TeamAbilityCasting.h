#pragma once

namespace Match {

class Team;

/// Gives the players the bonuses of the badges that their team wears for their place in the lineup.
class TeamAbilityCasting {
 public:
  static void RefreshGamePlayers();
  static void RefreshGamePlayers(const Team& team);
};

}  // namespace Match
