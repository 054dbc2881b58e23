#pragma once

#include "economy/items/ItemUnit.h"
#include "modes/season/awards/PlayerAwardManager.h"

struct TrophyTBLData;

namespace Season {

/// What awards are worth at the level of the running season, by the tables; the server grants it.
struct AwardPrize {
  static AwardPrize Of(PlayerAwardType type);
  /// The user's golden gloves while the race is on: all of them, rounded once.
  static AwardPrize OfGoldenGlovesSoFar();
  /// As they are paid: each rounded, and none for a designated hitter in a league that plays without.
  static AwardPrize OfGoldenGloves();

  int awardCount = 0;
  int64_t gold = 0;
  /// Of several awards: the last one's kind, and all their counts.
  ItemUnit item;
};

/// Null where the level gives none for that award.
const TrophyTBLData* TrophyFor(PlayerAwardType type);

}  // namespace Season
