#include "economy/items/exchange/ItemExchangeTBL.h"
#include "standin/capsules/CapsuleMachine.h"
#include "standin/items/Exchanges.h"
#include "standin/roulette/Wheels.h"
#include "standin/shop/Catalogue.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;

/// In gold, at the shop's usual price; 0 for what it does not sell.
static int PriceOf(int itemID) {
  for (const Goods& goods : Catalogue()) {
    if (goods.itemID != itemID || goods.price == 0 || goods.deal.usualPrice != 0) continue;
    if (goods.pays == GoodsBuyMethod::Gold) return goods.price;
    if (goods.pays == GoodsBuyMethod::Diamond) return goods.price * Circle::kDiamond;
  }
  return 0;
}

TEST(NoCirclePays, ExchangingBoughtItems) {
  LoadTables();
  std::vector<ItemExchangeTBLData> offers = ItemExchangeTBL::Rows();
  offers.push_back(Exchanges::weekly);
  int checked = 0;
  for (const ItemExchangeTBLData& offer : offers) {
    SCOPED_TRACE(offer.nUID);
    double spent = offer.nPrice;
    bool isSold = true;
    for (int slot = 0; slot < Count(offer.nMaterialItemUID); ++slot) {
      if (offer.nMaterialItemUID[slot] == 0) continue;
      int price = PriceOf(offer.nMaterialItemUID[slot]);
      isSold = isSold && price > 0;
      spent += double(price) * offer.nMaterialItemValue[slot];
    }
    if (!isSold) continue;
    Circle::ExpectLoss(spent, PriceOf(offer.nExchangeItemUID));
    ++checked;
  }
  EXPECT_GE(checked, 4);
}

TEST(NoCirclePays, DrawingCapsules) {
  constexpr int kCoin = 207, kGold = 1;
  LoadTables();
  double back = 0;
  for (const CapsuleMachine::Prize& prize : CapsuleMachine::Prizes()) {
    double worth = prize.item.itemID == kGold ? 1 : PriceOf(prize.item.itemID);
    EXPECT_GT(worth, 0) << prize.item.itemID;
    back += worth * double(prize.item.itemCount) * prize.capsules / CapsuleMachine::total();
  }
  Circle::ExpectLoss(PriceOf(kCoin), back);
}

TEST(NoCirclePays, SpinningTheWheels) {
  LoadTables();
  auto worth = [](const Prize& prize) {
    constexpr int kGold = 1, kDiamonds = 2;
    if (prize.itemID == kGold) return prize.count;
    return prize.count * (prize.itemID == kDiamonds ? Circle::kDiamond : PriceOf(prize.itemID));
  };
  for (auto [type, ticket] : {std::pair{Roulette::eType::GOLD, 205}, {Roulette::eType::CASH, 215}}) {
    double back = 0;
    int chances = 0;
    for (const Prize& prize : WheelOf(type)) {
      EXPECT_GT(worth(prize), 0) << prize.itemID;
      back += worth(prize) * prize.chance / 100.0;
      chances += prize.chance;
    }
    EXPECT_EQ(chances, 100);
    Circle::ExpectLoss(PriceOf(ticket), back);
  }
}
