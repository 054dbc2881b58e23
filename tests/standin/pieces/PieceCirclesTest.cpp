#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/items/pieces/PieceTables.h"
#include "standin/buffs/Benefits.h"
#include "standin/pieces/DailyExchange.h"
#include "standin/shop/Catalogue.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;

/// In gold, of one piece of each grade.
static constexpr std::array kWorth{1000, 5000, 25000, 125000};

/// The cheapest way to buy it in the shop, in gold.
static int CheapestPrice(int itemID) {
  int cheapest = 0;
  for (const Goods& goods : Catalogue()) {
    if (goods.itemID != itemID || goods.price == 0) continue;
    int price = goods.pays == GoodsBuyMethod::Gold ? goods.price : goods.price * Circle::kDiamond;
    if (goods.pays == GoodsBuyMethod::Gold || goods.pays == GoodsBuyMethod::Diamond)
      cheapest = cheapest == 0 ? price : std::min(cheapest, price);
  }
  return cheapest;
}

TEST(NoCirclePays, TradingThePiecesOfABoughtCard) {
  LoadTables();
  for (const ManageDismantleExchangeData& target : ManageDismantleExchangeTBL::Rows()) {
    SCOPED_TRACE(target.uniqueID);
    constexpr int kClubPack = 113, kAnyClubsPack = 114;
    double spent = 0;
    for (int grade = 0; grade < kPieceGrades; ++grade) spent += target.pieceNeedCount[grade] * kWorth[grade];
    int back = CheapestPrice(target.itemUID == kClubPack ? kAnyClubsPack : target.itemUID);
    EXPECT_GT(back, 0);
    Circle::ExpectLoss(spent, back);
  }
}

TEST(NoCirclePays, TakingAGrownCardApartThoughItGivesHalfOfItsPrice) {
  constexpr int kFullyGrown = 10;
  LoadTables();
  for (const PlayerData& player : PlayerTBL::Rows()) {
    for (int rank = 0; rank <= kMaxRank; ++rank) {
      SCOPED_TRACE(Format("player {0}, rank {1}", player.playerID, rank));
      const ManageDismantleData* yields =
          ManageDismantleTBL::GetDismantleData(*PlayerFactory::BuildNewCard(player.playerID, kFullyGrown, rank));
      ASSERT_TRUE(yields);
      double back = 0;
      for (int grade = 0; grade < kPieceGrades; ++grade) {
        const auto& yield = yields->dismantlePD[grade];
        back += (yield.minPayment + yield.maxPayment) / 2.0 * kWorth[grade];
      }
      int64_t price = MarketPrice(player.playerID, kFullyGrown, rank);
      EXPECT_GE(back, 0.5 * price);
      Circle::ExpectLoss(Circle::kCheapestCard * price, back * (100 + MostOf(Benefit::Growth)) / 100);
    }
  }
}

TEST(NoCirclePays, SellingAPlayerMadeOfBoughtPieces) {
  LoadTables();
  constexpr int kBox = 118, kPiecesInBox = 5;
  for (const DailyPlayer& player : DailyPlayer::Today())
    Circle::ExpectLoss(player.pieces * CheapestPrice(kBox) / kPiecesInBox + player.gold,
                       Circle::kDearestSale * player.card.price);
}
