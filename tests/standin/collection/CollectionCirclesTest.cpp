#include "cards/collection/CollectionData.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/MarketTables.h"
#include "standin/market/Market.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;

/// A circle means buying something and turning it back into gold. Nobody may make a profit that way. Here, a theme of
/// the collection book pays a reward to a user who owns all of its cards. A friend lends the cards by selling them to
/// the user and buying them back once the reward is paid.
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
