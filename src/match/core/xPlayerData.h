#pragma once

#include "cards/PlayerEnums.h"

class MyPlayerBase;
class PlayerBase;

namespace Match {

/// One lineup card as the server describes it.
struct xPlayerData {
  /// Empty for an unknown player.
  Ptr<PlayerBase> BuildPlayer() const;

  int uniqueID = 0, playerID = 0;
  uint8_t enchant = 0, rank = 0;
  std::array<uint8_t, ToInt(PlayerAddStat::Max)> addStat{};
  /// Below 1 for an empty slot.
  std::array<int, 6> equipItemIDs{};
  PlayStyle playStyle = PlayStyle::None;
  bool isAwakening = false;
  PotentialGrade potentialGrade = PotentialGrade::None;
  bool isStatTransfer = false;
};

/// The same for a user-created player.
struct xMyPlayerData {
  /// Enough of the player to show another user's lineup.
  Ptr<MyPlayerBase> BuildLineUpPlayer() const;

  xPlayerData xplayerData;
};

}  // namespace Match
