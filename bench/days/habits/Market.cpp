#include "standin/market/Market.h"

#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/AuctionMessages.h"
#include "standin/mail/Mails.h"

using namespace Net::GProtocol;

namespace {

void Buy(Fan& fan, const StandIn::Offer& offer) {
  Fan::Must(OnSend_R_AUCTION_BUY({.playerID = offer.playerID,
                                  .enchant = uint8_t(offer.enchant),
                                  .rank = uint8_t(offer.rank),
                                  .price = offer.price}));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_AUCTION_BUY);
  Auction::DefaultInfo bought;
  Fan::Must(OnRecv_A_AUCTION_BUY(in, bought));
}

/// The starters whom nobody is on his way to replace: a bought player comes by mail, and is fielded the next day.
std::map<PlayerPosition, int> ToReplace(const Fan& fan) {
  std::map<PlayerPosition, int> weakest = fan.WeakestStarters();
  for (const auto& mail : fan.peers.user.Of<StandIn::Mails>().held) {
    if (const PlayerData* player = PlayerTBL::Find(mail.player.playerID)) weakest.erase(player->mainPosition);
  }
  return weakest;
}

std::optional<Purchase::Offer> FindPlayer(Fan& fan) {
  // A smaller step is cheaper by growth, which a new player has to begin again.
  constexpr double kLeastStep = 40;
  std::map<PlayerPosition, int> weakest = ToReplace(fan);
  StandIn::Market market(fan.peers, fan.peers.user.userKey);
  std::optional<Purchase::Offer> best;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    auto starter = weakest.find(player.mainPosition);
    if (starter == weakest.end() || player.playerStatus <= starter->second || fan.Owns(player)) continue;
    for (const StandIn::Offer& offer : market.OffersOf(player.playerID)) {
      if (offer.count < 1 || offer.price > fan.peers.user.gold) continue;
      auto card = PlayerFactory::BuildNewCard(player.playerID, offer.enchant, offer.rank);
      double power = card->GetPower(card->isPitcher()) - starter->second;
      if (power < kLeastStep) continue;
      if (!best || power * best->gold > best->power * offer.price)
        best = {double(offer.price), power, [&fan, offer] { Buy(fan, offer); }};
    }
  }
  return best;
}

const Purchase kMarket(&FindPlayer);

}  // namespace
