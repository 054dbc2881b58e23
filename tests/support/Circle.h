#pragma once

#include <gtest/gtest.h>

#include "standin/shop/Catalogue.h"

/// A circle is a chain of deals: goods are bought with gold, and turned back into gold. These checks make sure that
/// nobody gains by one, not even with every discount and bonus that can run together. Each feature that sells or buys
/// has such tests in its own folder:
///
///     TEST(NoCirclePays, ReleasingABoughtCard) { Circle::ExpectLoss(Circle::kCheapestCard * price, release); }
namespace Circle {

// What a card costs at least and brings at most, as shares of its market price.
constexpr double kCheapestCard = 0.9, kDearestSale = 0.86;
/// What one diamond is worth in gold.
constexpr int kDiamond = 200;

/// Returns what the shop usually asks for one of the item, in gold; 0 if it does not sell it.
inline double PriceOf(int itemID) {
  constexpr int kDiamonds = 2;
  if (itemID == kDiamonds) return kDiamond;
  double cheapest = 0;
  for (const StandIn::Goods& goods : StandIn::Catalogue()) {
    bool isForDiamonds = goods.pays == GoodsBuyMethod::Diamond;
    if (goods.itemID != itemID || goods.price == 0 || goods.deal.usualPrice != 0) continue;
    if (!isForDiamonds && goods.pays != GoodsBuyMethod::Gold) continue;
    double price = double(goods.price) / goods.counts[0] * (isForDiamonds ? kDiamond : 1);
    cheapest = cheapest == 0 ? price : std::min(cheapest, price);
  }
  return cheapest;
}

/// Fails unless at least a twentieth of what was spent is lost.
inline void ExpectLoss(double spent, double back) {
  constexpr double kMostBack = 0.95;
  int backOf100 = TruncToInt(std::ceil(100 * back / spent));
  testing::Test::RecordProperty("back_of_100", backOf100);
  EXPECT_LE(back, kMostBack * spent) << "of 100 gold " << backOf100 << " come back";
}

}  // namespace Circle
