#pragma once

#include "cards/PlayerBase.h"
#include "economy/trade/TradeTypes.h"

/// What player cards are worth in a trade, and what its options cost.
namespace Trade {

constexpr int kCardsPerOffer = 3, kMostCards = 9;

/// What a set of cards will fetch.
struct Appraisal {
  static Appraisal Of(const CardList& cards);

  /// Over all the kinds that may be offered.
  OfferRange CalcOverall(bool overallUp = false) const;

  int offerCnt = 0, totalOverallPoint = 0, averageOverall = 0;
};

/// Training, equipment and awakening do not count.
int GetTradeOverall(const PlayerBase& card);

/// In gold.
int AddedCost(const TradeOptions& options, int offerCnt);
// In diamonds.
int LeagueCost(const TradeOptions& options);
int DivisionCost(const TradeOptions& options);

}  // namespace Trade
