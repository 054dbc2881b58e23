#pragma once

namespace Match {

class Team;

/// Gives the players the bonuses of their team's badges for their places in the lineup.
class TeamAbilityCasting {
 public:
  static void RefreshGamePlayers();
  static void RefreshGamePlayers(const Team& team);
};

}  // namespace Match
