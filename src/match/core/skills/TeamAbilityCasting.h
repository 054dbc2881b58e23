#pragma once

namespace Match {

class Team;

/// Applies the badges that help the players in certain places of the lineup.
class TeamAbilityCasting {
 public:
  static void RefreshGamePlayers();
  static void RefreshGamePlayers(const Team& team);
};

}  // namespace Match
