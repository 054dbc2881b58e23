/*
 * Checks the market price of each player's card against the table of standard prices, for levels 1
 * to 10 and then ranks 1 to 3.
 */
#include "cards/PlayerEnums.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/MarketStandardPriceTBL.h"
#include "standin/User.h"
#include "tests/support/Tables.h"

using StandIn::MarketPrice;

TEST(MarketPrice, AgreesWithTheTableOfStandardPrices) {
  LoadTables();
  ASSERT_TRUE(MarketStandardPriceTBL::Inst().Initialize());
  for (const PlayerData& player : PlayerTBL::Rows()) {
    const auto* row = MarketStandardPriceTBL::GetData(player.kind, player.playerStatus / 7);
    ASSERT_TRUE(row) << player.playerID;
    for (int level = 1; level <= 10; ++level) EXPECT_EQ(MarketPrice(player.playerID, level, 0), row->prices[level - 1]);
    // Ranks follow the ten levels in the row: rank 1 at level 10 is prices[10].
    for (int rank = 1; rank <= 3; ++rank) EXPECT_EQ(MarketPrice(player.playerID, 10, rank), row->prices[9 + rank]);
  }
}
