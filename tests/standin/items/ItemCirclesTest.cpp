/*
 * Compares the price of exchange offers, capsule coins and wheel tickets with the gold value of
 * what they give. An exchange has one sure result, while capsules and wheels are judged by their
 * average prize. Items are valued by PriceOf, but gold itself counts as 1.
 */
#include "economy/items/exchange/ItemExchangeTBL.h"
#include "standin/capsules/CapsuleMachine.h"
#include "standin/items/Exchanges.h"
#include "standin/roulette/Wheels.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;
using Circle::PriceOf;

TEST(NoCirclePays, ExchangingBoughtItems) {
  LoadTables();
  std::vector<ItemExchangeTBLData> offers = ItemExchangeTBL::Rows();
  offers.push_back(Exchanges::weekly);
  int checked = 0;
  for (const ItemExchangeTBLData& offer : offers) {
    SCOPED_TRACE(offer.nUID);
    double spent = offer.nPrice;
    // An offer is skipped if one of its materials has no price, because its cost in gold is then
    // unknown.
    bool isSold = true;
    for (int slot = 0; slot < Count(offer.nMaterialItemUID); ++slot) {
      if (offer.nMaterialItemUID[slot] == 0) continue;
      double price = PriceOf(offer.nMaterialItemUID[slot]);
      isSold = isSold && price > 0;
      spent += price * offer.nMaterialItemValue[slot];
    }
    if (!isSold) continue;
    Circle::ExpectLoss(spent, PriceOf(offer.nExchangeItemUID));
    ++checked;
  }
  // Guards against a run in which nearly all offers were skipped.
  EXPECT_GE(checked, 4);
}

TEST(NoCirclePays, DrawingCapsules) {
  constexpr int kCoin = 207, kGold = 1;
  LoadTables();
  double back = 0;
  for (const CapsuleMachine::Prize& prize : CapsuleMachine::Prizes()) {
    double worth = prize.item.itemID == kGold ? 1 : PriceOf(prize.item.itemID);
    EXPECT_GT(worth, 0) << prize.item.itemID;
    // Each prize adds its worth times its share of the capsules: 3 of 100 capsules worth 500 each
    // add 15.
    back += worth * double(prize.item.itemCount) * prize.capsules / CapsuleMachine::total();
  }
  Circle::ExpectLoss(PriceOf(kCoin), back);
}

TEST(NoCirclePays, SpinningTheWheels) {
  LoadTables();
  auto worth = [](const Prize& prize) {
    constexpr int kGold = 1;
    return prize.count * (prize.itemID == kGold ? 1 : PriceOf(prize.itemID));
  };
  for (auto [type, ticket] : {std::pair{Roulette::eType::GOLD, 205}, {Roulette::eType::CASH, 215}}) {
    double back = 0;
    int chances = 0;
    for (const Prize& prize : WheelOf(type)) {
      EXPECT_GT(worth(prize), 0) << prize.itemID;
      back += worth(prize) * prize.chance / 100.0;
      chances += prize.chance;
    }
    // The chances are percentages of one spin, so the average holds only if they sum to 100.
    EXPECT_EQ(chances, 100);
    Circle::ExpectLoss(PriceOf(ticket), back);
  }
}
