#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "standin/User.h"
#include "team/inventory/ManagePlayerReleaseTBL.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

// A circle means buying something and turning it back into gold. Nobody may make a profit that way.
TEST(NoCirclePays, ReleasingABoughtCard) {
  constexpr int kDearestOnSale = 3;
  LoadTables();
  double mostBack = 0;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    for (int enchant = 1; enchant <= kDearestOnSale; ++enchant) {
      double release =
          ManagePlayerReleaseTBL::GetData(PlayerFactory::BuildNewCard(player.playerID, enchant, 0)->overall())
              ->releaseReturn;
      mostBack = std::max(mostBack, release / StandIn::MarketPrice(player.playerID, enchant, 0));
    }
  }
  Circle::ExpectLoss(Circle::kCheapestCard, mostBack);
}
