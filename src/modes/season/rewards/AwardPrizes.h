#pragma once

#include "modes/season/awards/PlayerAwardManager.h"
#include "user/items/ItemUnit.h"

struct TrophyTBLData;

namespace Season {

/// What awards are worth at the current season's level, according to the tables. The server grants the prize.
struct AwardPrize {
  static AwardPrize Of(PlayerAwardType type);
  /// What the golden gloves that the user's players hold today would pay; the total is rounded once.
  static AwardPrize OfGoldenGlovesSoFar();
  /// What the golden gloves pay at the end of the season. Here the amount of each glove is rounded by itself, and the
  /// glove for designated hitters pays nothing in a league without them.
  static AwardPrize OfGoldenGloves();

  int awardCount = 0;
  int64_t gold = 0;
  /// For several awards: the last one's item, with the sum of all counts.
  ItemUnit item;
};

/// The trophy for that award at the season's level; null if there is none.
const TrophyTBLData* TrophyFor(PlayerAwardType type);

}  // namespace Season
