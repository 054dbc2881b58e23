#pragma once

#include "match/core/MatchTypes.h"

class MyPlayerBase;
class PlayerBase;

namespace Match {

/// A team as it enters a match: who it is and the cards it plays with.
class TeamInfo {
 public:
  using Cards = std::vector<Ptr<PlayerBase>>;

  static constexpr int batterCount = 15, pitcherCount = 11;

  bool isUserTeam() const { return bPlay; }
  /// The players, then the cards of the user-created ones.
  Cards cards() const;
  // One entry for each slot, empty ones too.
  Cards GetLineupBatters() const;
  Cards GetLineupPitchers() const;

  bool bPlay = false;
  std::string teamName;
  int teamID = 0, teamUniformID = 0, countryCode = 0;
  Cards players;
  std::vector<Ptr<MyPlayerBase>> myPlayers;
};

}  // namespace Match
