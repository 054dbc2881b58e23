#pragma once

namespace Match {

class Team;

/// A team wears badges, which the code calls abilities. This gives the players the bonuses for their places in the
/// lineup.
class TeamAbilityCasting {
 public:
  static void RefreshGamePlayers();
  static void RefreshGamePlayers(const Team& team);
};

}  // namespace Match
