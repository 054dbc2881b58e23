#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

struct Card {
  int uniqueID = 0, playerID = 0;
  uint8_t enchant = 1, rank = 0, playStyle = 0;
  bool isLock = false, isAwakened = false;
  int skillUID = 0;
  int64_t price = 0;
  KEPT(uniqueID, playerID, enchant, rank, playStyle, isLock, isAwakened, skillUID, price)
};

struct StaffCard {
  int uniqueID = 0, staffID = 0;
  uint8_t playStyle = 1;
  bool isLock = false;
  KEPT(uniqueID, staffID, playStyle, isLock)
};

struct Item {
  int uniqueID = 0, itemID = 0, count = 1;
  KEPT(uniqueID, itemID, count)
};

struct Equipment {
  int uniqueID = 0, itemID = 0;
  /// The card that wears it, or 0.
  int wearer = 0;
  KEPT(uniqueID, itemID, wearer)
};

struct LineupPlace {
  uint8_t rosterNo = 1, position = 0, index = 0;
  int uniqueID = 0;
  bool isWithDH = true;
  KEPT(rosterNo, position, index, uniqueID, isWithDH)
};

/// The unique ids of manager, pitching coach and batting coach; 0 for none.
using StaffLineup = std::array<int, 3>;

}  // namespace StandIn
