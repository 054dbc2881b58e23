#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "standin/buffs/Benefits.h"
#include "standin/pieces/DailyExchange.h"
#include "team/recruit/pieces/PieceTables.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;
using Circle::PriceOf;

/// What a piece of each grade is worth in gold.
static constexpr std::array kWorth{1000, 5000, 25000, 125000};

// A circle means buying something and turning it back into gold. Nobody may make a profit that way.
TEST(NoCirclePays, TradingThePiecesOfABoughtCard) {
  LoadTables();
  for (const ManageDismantleExchangeData& target : ManageDismantleExchangeTBL::Rows()) {
    SCOPED_TRACE(target.uniqueID);
    constexpr int kClubPack = 113, kAnyClubsPack = 114;
    double spent = 0;
    for (int grade = 0; grade < kPieceGrades; ++grade) spent += target.pieceNeedCount[grade] * kWorth[grade];
    double back = PriceOf(target.itemUID == kClubPack ? kAnyClubsPack : target.itemUID);
    EXPECT_GT(back, 0);
    Circle::ExpectLoss(spent, back);
  }
}

TEST(NoCirclePays, TakingAGrownCardApart) {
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
    Circle::ExpectLoss(player.pieces * PriceOf(kBox) / kPiecesInBox + player.gold,
                       Circle::kDearestSale * player.card.price);
}
