#pragma once

#include "cards/PlayerEnums.h"
#include "match/core/TeamInfo.h"

namespace Match {

class Player;

/// One side on the field.
class Team {
 public:
  Ptr<Player> pitcher() const { return defender.Get(PlayerPosition::P); }
  Ptr<Player> curBatter() const { return AtOrEmpty(batters, curBattingOrder); }

  Map<PlayerPosition, Ptr<Player>> defender;
  std::array<Ptr<Player>, TeamInfo::batterCount> batters;
  int curBattingOrder = 0;
};

}  // namespace Match
