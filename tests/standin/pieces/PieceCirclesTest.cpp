#include "cards/tables/PlayerTBL.h"
#include "economy/items/pieces/PieceTables.h"
#include "standin/buffs/Benefits.h"
#include "standin/pieces/DailyExchange.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

using namespace StandIn;
using Circle::PriceOf;

/// In gold, of one piece of each grade.
static constexpr std::array kWorth{1000, 5000, 25000, 125000};

/// Of a kind's cards at that level and rank.
static int64_t CheapestCard(int kind, int enchant, int rank) {
  int64_t cheapest = std::numeric_limits<int64_t>::max();
  for (const PlayerData* player : PlayerTBL::FindRows(&PlayerData::kind, kind))
    cheapest = std::min(cheapest, MarketPrice(player->playerID, enchant, rank));
  return cheapest;
}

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
  // The cheapest card of each kind, fully grown.
  for (const ManageDismantleData& yields : ManageDismantleTBL::Rows()) {
    SCOPED_TRACE(Format("kind {0}, rank {1}", yields.cardKind, yields.rank));
    double back = 0;
    for (int grade = 0; grade < kPieceGrades; ++grade) {
      const auto& yield = yields.dismantlePD[grade];
      back += (yield.minPayment + yield.maxPayment) / 2.0 * kWorth[grade];
    }
    Circle::ExpectLoss(Circle::kCheapestCard * CheapestCard(yields.cardKind, yields.enchant, yields.rank),
                       back * (100 + MostOf(Benefit::Growth)) / 100);
  }
}

TEST(NoCirclePays, SellingAPlayerMadeOfBoughtPieces) {
  LoadTables();
  constexpr int kBox = 118, kPiecesInBox = 5;
  for (const DailyPlayer& player : DailyPlayer::Today())
    Circle::ExpectLoss(player.pieces * PriceOf(kBox) / kPiecesInBox + player.gold,
                       Circle::kDearestSale * player.card.price);
}
