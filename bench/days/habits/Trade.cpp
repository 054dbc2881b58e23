#include "app/helpers/Lists.h"
#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "team/trade/TradeMessages.h"
#include "team/trade/TradeRules.h"

using namespace Net::GProtocol;

namespace {

/// Trades the cards in, and takes the most expensive of those that are offered for them.
void TradeIn(Fan& fan, const CardList& cards) {
  std::vector<int> uniqueIDs;
  for (const auto& card : cards) uniqueIDs.push_back(card->uniqueID);
  Fan::Must(OnSend_R_TEAMCARD_TRADE({}, uniqueIDs));
  PacketRead deal = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_TRADE);
  PlayerOffers offers;
  Fan::Must(OnRecv_A_TEAMCARD_TRADE(deal, offers));
  Fan::Must(OnSend_R_TEAMCARD_TRADE_SELECT(
      std::ranges::max_element(offers.list, {}, &TradeSuggestData::playerPrice)->btOfferIndex));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_TRADE_SELECT);
  Fan::Must(OnRecv_A_TEAMCARD_TRADE_SELECT(in));
  fan.Used("trade");
}

/// Trades the three cheapest spare cards for one, once a day, as long as the new one may replace a starter.
void TradeSpareCards(Fan& fan) {
  constexpr int kStats = 7;
  CardList cards = FirstOf(Fan::SpareCards(), Trade::kCardsPerOffer);
  if (Count(cards) < Trade::kCardsPerOffer) return;
  int weakest = std::numeric_limits<int>::max();
  for (auto [position, power] : fan.WeakestStarters()) weakest = std::min(weakest, power);
  if (Trade::Appraisal::Of(cards).CalcOverall().max * kStats > weakest) TradeIn(fan, cards);
}

const Habit kTrading(Habit::Grow, &TradeSpareCards);

}  // namespace
