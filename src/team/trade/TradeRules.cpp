/*
 * Turns a set of cards into a number of offers, trade points and an average overall, then looks up
 * in the trade tables which overalls can come back and what the options cost.
 */
#include "team/trade/TradeRules.h"

#include "team/trade/TradeTables.h"

namespace Trade {

static int CostOf(TradeOptionData::Group group, int value) {
  const TradeOptionData* option = ManageTradeOptionTBL::GetData(group, value);
  return option ? option->optionCostCash : 0;
}

Appraisal Appraisal::Of(const CardList& cards) {
  int points = 0, overalls = 0;
  for (const auto& card : cards) {
    points += ManageTradePlayerPointTBL::GetPlayerPoint(card->cardKind());
    overalls += GetTradeOverall(*card);
  }
  // Both divisions round down: 7 cards give 7 / 3 = 2 offers, and overalls of 70, 71 and 71
  // average 70. The test for an empty set avoids a division by zero.
  return {Count(cards) / kCardsPerOffer, points, cards.empty() ? 0 : overalls / Count(cards)};
}

OfferRange Appraisal::CalcOverall(bool overallUp) const {
  OfferRange all;
  for (const auto* kind : ManageTradeOfferPlayerKindTBL::GetDataList(totalOverallPoint)) {
    OfferRange range = ManageTradeOfferOverallTBL::GetOverallRange(kind->PlayerKind, averageOverall, overallUp);
    // A kind without a range for this average gives zeros, which would pull the highest and lowest
    // overall off if merged.
    if (range == OfferRange()) continue;
    // A min of 0 means that nothing has been merged yet. Ranges of 60 to 70 and 65 to 80 become 60
    // to 80.
    all = {all.min == 0 ? range.min : std::min(all.min, range.min), std::max(all.max, range.max)};
  }
  return all;
}

int GetTradeOverall(const PlayerBase& card) {
  Bit32Flag layers;
  for (auto layer : {StatusCategory::Base, StatusCategory::Enchant, StatusCategory::Rank}) layers.Active(ToInt(layer));
  return card.GetOverall(layers);
}

int AddedCost(const TradeOptions& options, int offerCnt) {
  return options.offerUp ? ManageTradeCountTBL::GetOfferCost(offerCnt) : 0;
}

int LeagueCost(const TradeOptions& options) { return CostOf(TradeOptionData::Group::League, ToInt(options.league)); }

int DivisionCost(const TradeOptions& options) {
  return CostOf(TradeOptionData::Group::Division, ToInt(options.division));
}

}  // namespace Trade
