#include "economy/market/prices/PlayerPriceManager.h"

namespace {

class PlayerPriceTest : public testing::Test {
 protected:
  PlayerPriceManager prices;
};

TEST_F(PlayerPriceTest, OnlyUnknownAndOutdatedPricesAreRequested) {
  prices.Add({1, 2, 3, 100, 0});
  prices.Add({1, 2, 3, 500, 600});
  prices.Add({4, 1, 0, 70, 0});
  std::vector<PriceKey> keys = {{3, 2, 1}, {1, 2, 3}, {4, 1, 0}};
  EXPECT_FALSE(prices.Checking(keys));
  EXPECT_THAT(keys, testing::ElementsAre(PriceKey{3, 2, 1}, PriceKey{4, 1, 0}));
  EXPECT_EQ(prices.Get(1, 2, 3), 500);
  EXPECT_EQ(prices.Get(4, 1, 0), 70);
  keys = {{1, 2, 3}};
  EXPECT_TRUE(prices.Checking(keys));
}

TEST_F(PlayerPriceTest, AFullCacheFirstDropsOutdatedPricesAndThenAll) {
  std::vector<PriceKey> none;
  for (int player = 1; player < 500; ++player) prices.Add({player, 0, 0, 9, player == 1 ? 0 : 600});
  for (auto [added, first, second] : {std::tuple{499, 9, 9}, {500, 0, 9}, {501, 0, 0}}) {
    prices.Add({added, 0, 0, 9, 600});
    prices.Checking(none);
    EXPECT_EQ(std::pair(prices.Get(1, 0, 0), prices.Get(2, 0, 0)), (std::pair<int64_t, int64_t>(first, second)))
        << added;
  }
}

}  // namespace
