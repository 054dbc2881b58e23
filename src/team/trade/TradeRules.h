#pragma once

#include "cards/PlayerBase.h"
#include "team/trade/TradeTypes.h"

/// What player cards are worth in a trade, and what its options cost.
namespace Trade {

constexpr int kCardsPerOffer = 3, kMostCards = 9;

/// What the user can expect for a set of cards.
struct Appraisal {
  static Appraisal Of(const CardList& cards);

  /// The lowest and the highest overall that the offered cards can have.
  OfferRange CalcOverall(bool overallUp = false) const;

  int offerCnt = 0, totalOverallPoint = 0, averageOverall = 0;
};

/// The overall that counts in a trade, without training, equipment and awakening.
int GetTradeOverall(const PlayerBase& card);

/// The price in gold of the option `offerUp`, which adds an offer to choose from; 0 if the option isn't chosen.
int AddedCost(const TradeOptions& options, int offerCnt);
// The prices of these options, in diamonds.
int LeagueCost(const TradeOptions& options);
int DivisionCost(const TradeOptions& options);

}  // namespace Trade
