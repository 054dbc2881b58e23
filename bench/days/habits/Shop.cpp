#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/packs/OpeningMessages.h"
#include "standin/packs/Draws.h"
#include "standin/shop/Catalogue.h"
#include "standin/shop/ShopRecord.h"
#include "user/items/ItemTBL.h"

using namespace Net::GProtocol;

namespace {

void Buy(Fan& fan, const StandIn::Goods& goods) {
  fan.Buy(goods.id);
  PacketRead cards = fan.Await(PROTOCOL_TYPE::E_CARD_OPEN);
  Net::CardOpenInfo opened;
  OnRecv_E_CARD_OPEN(cards, opened);
}

/// The average power that a card from that pack adds to the team, in the lineup or as material.
double PowerOf(Fan& fan, int packValue) {
  constexpr int kDraws = 100, kGoldForAPoint = 8000;
  std::map<PlayerPosition, int> weakest = fan.WeakestStarters();
  double sum = 0;
  for (const StandIn::Card& card : StandIn::DrawPlayers(fan.peers, packValue, kDraws)) {
    const PlayerData& player = *PlayerTBL::Find(card.playerID);
    double asMaterial = double(card.price) / kGoldForAPoint;
    auto place = weakest.find(player.mainPosition);
    sum += place == weakest.end() ? asMaterial : std::max(asMaterial, double(player.playerStatus - place->second));
  }
  return sum / kDraws;
}

std::optional<Purchase::Offer> FindPack(Fan& fan) {
  StandIn::User& user = fan.peers.user;
  std::optional<Purchase::Offer> best;
  if (Count(user.cards) >= user.cardRoom) return best;
  for (const StandIn::Goods& goods : StandIn::Catalogue()) {
    const ItemTBLData* item = ItemTBL::Find(goods.itemID);
    if (goods.pays != GoodsBuyMethod::Gold || goods.deal.event != GoodsEventType::None || !item ||
        item->effectCategory() != ITEM_EFFECT_CATEGORY::PlayerPack)
      continue;
    double power = PowerOf(fan, item->itemEffectValue);
    if (!best || power * best->gold > best->power * goods.price)
      best = {double(goods.price), power, [&fan, &goods] { Buy(fan, goods); }};
  }
  return best;
}

/// Buys legends as long as there are diamonds for one.
void BuyLegends(Fan& fan) {
  constexpr int kLegends = 206;
  const StandIn::Goods& goods = *StandIn::FindGoods(kLegends);
  const StandIn::User& user = fan.peers.user;
  while (user.cash >= goods.price && Count(user.cards) < user.cardRoom) Buy(fan, goods);
}

void TakeFreePacks(Fan& fan) {
  constexpr std::array kPlayersAndStaff{201, 231};
  for (int product : kPlayersAndStaff) {
    if (!fan.peers.user.Of<StandIn::ShopRecord>().IsReady(*StandIn::FindGoods(product))) continue;
    fan.Buy(product);
    fan.Settle();
  }
}

const Purchase kBuying(&FindPack);
const Habit kFreePacks(Habit::Open, &TakeFreePacks);
const Habit kLegends(Habit::Open, &BuyLegends);

}  // namespace
