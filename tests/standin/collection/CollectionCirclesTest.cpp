#include "cards/tables/PlayerTBL.h"
#include "economy/items/collection/CollectionData.h"
#include "economy/market/MarketTables.h"
#include "standin/market/Market.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;

/// A theme of the collection book pays a reward to a user who owns all of its cards. To lend a card, a friend sells it,
/// and buys it back once the reward is paid.
TEST(NoCirclePays, FillingTheBookWithLentCards) {
  LoadTables();
  double fees = 0, rewards = 0;
  for (const CollectionSeriesData& theme : CollectionTBL::Rows()) {
    rewards += theme.RewardItemCount * Circle::PriceOf(theme.RewardItemID);
    for (const auto* place : CollectionListTBL::FindRows(&CollectionListRow::UniqueID, theme.UniqueID)) {
      int64_t price = MarketPrice(place->CardUID, place->CardEnchantValue, 0) * MarketTerms::kLowestPrice / 100;
      int64_t charge = MarketCommonPriceTBL::GetChargePrice(PlayerTBL::GetData(place->CardUID)->kind, price);
      fees += 2.0 * (price * MarketTerms::kFee / 100 + charge);
    }
  }
  Circle::ExpectLoss(fees, rewards);
}
