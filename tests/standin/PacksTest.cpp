#include <numeric>
#include <ranges>

#include "cards/tables/PlayerTBL.h"
#include "cards/utility/SearchUtility.h"
#include "economy/items/ItemTBL.h"
#include "economy/shop/tables/RuleRosterTBL.h"
#include "standin/agents/AgentVisit.h"
#include "standin/packs/Draws.h"
#include "standin/packs/OptionPacks.h"
#include "standin/packs/SelectDrafts.h"
#include "standin/shop/Catalogue.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"

namespace {

using namespace StandIn;

TEST(Packs, EveryCardIsOnThePacksListAndEachKindComesAsOftenAsItSays) {
  LoadTables();
  struct Promise {
    int item, draws, kind, percent;
  };
  constexpr int kSeason = 3, kAllStar = 5, kGolden = 6, kLegend = 7, kMany = 20000;
  constexpr Promise kPromises[] = {{101, kMany, kSeason, 3},  {102, kMany, kSeason, 12}, {102, kMany, kAllStar, 3},
                                   {103, kMany, kSeason, 25}, {103, kMany, kGolden, 3},  {104, 500, kLegend, 100},
                                   {117, 500, kSeason, 100},  {121, kMany, kGolden, 3},  {130, kMany, kAllStar, 12}};
  Peers peers;
  for (const Promise& promise : kPromises) {
    std::set<int> shown;
    CardList players = Manage::Utility::GetMarketPlayerList(promise.item).value();
    for (const auto& card : players) shown.insert(card->playerID());
    int ofKind = 0;
    for (const Card& card : DrawPlayers(peers, ItemTBL::GetData(promise.item)->itemEffectValue, promise.draws)) {
      ASSERT_TRUE(shown.contains(card.playerID)) << card.playerID << " from " << promise.item;
      ofKind += PlayerTBL::GetData(card.playerID)->kind == promise.kind;
    }
    EXPECT_NEAR(100.0 * ofKind / promise.draws, promise.percent, 1) << promise.item << " of kind " << promise.kind;
  }
}

/// Of each pick, the dearest candidate.
std::vector<int64_t> BestPicks(const ItemTBLData& item) {
  std::vector<int64_t> best;
  auto price = [](int playerID) { return MarketPrice(playerID, 1, 0); };
  for (const RuleRosterData* step : RuleRosterTBL::FindRows(&RuleRosterData::uID, item.itemEffectValue)) {
    std::span candidates = std::span(step->playerID).first(step->playerCount());
    best.push_back(std::ranges::max(candidates | std::views::transform(price)));
  }
  if (!best.empty()) return best;
  for (int playerID : PlayersIn(item.itemEffectValue)) best.push_back(price(playerID));
  std::ranges::sort(best, std::greater());
  best.resize(PicksOf(item.uID));
  return best;
}

TEST(NoCirclePays, SellingTheBestPicksOfADraft) {
  LoadTables();
  int drafts = 0;
  for (const Goods& goods : Catalogue()) {
    if (PicksOf(goods.itemID) == 0) continue;
    ++drafts;
    SCOPED_TRACE(goods.id);
    int worthOfMoney = goods.pays == GoodsBuyMethod::Diamond ? Circle::kDiamond : 1;
    std::vector<int64_t> picks = BestPicks(*ItemTBL::GetData(goods.itemID));
    Circle::ExpectLoss(goods.price * worthOfMoney, Circle::kDearestSale * std::reduce(picks.begin(), picks.end()));
  }
  EXPECT_GE(drafts, 3);
}

TEST(NoCirclePays, SellingAnAgentsHand) {
  LoadTables();
  const Goods& agent = *FindGoods(213);
  std::vector<int64_t> prices;
  for (int playerID : PlayersIn(ItemTBL::GetData(agent.itemID)->itemEffectValue))
    prices.push_back(MarketPrice(playerID, 1, 0));
  std::ranges::sort(prices, std::greater());
  ASSERT_GE(prices.size(), 2 * AgentVisit::kHand);
  Circle::ExpectLoss(agent.price * Circle::kDiamond,
                     Circle::kDearestSale * std::reduce(prices.begin(), prices.begin() + AgentVisit::kHand));
}

TEST(NoCirclePays, SellingWhoACustomPackBrings) {
  LoadTables();
  const Goods& pack = *FindGoods(214);
  int combinations = 0;
  for (uint8_t league : {0, 1, 2}) {
    for (uint8_t position : {0, 1, 2}) {
      for (uint8_t overall : {1, 2, 3}) {
        SCOPED_TRACE(Format("{0} {1} {2}", league, position, overall));
        PackOptions options{{league, 0, position, overall}};
        std::vector<int> players = options.PlayersIn(pack.itemID);
        ASSERT_GT(players.size(), 1u);
        double worth = 0;
        for (int playerID : players) worth += double(MarketPrice(playerID, 1, 0)) / double(players.size());
        Circle::ExpectLoss(pack.price + options.SurchargeFor(pack.itemID).value(), Circle::kDearestSale * worth);
        ++combinations;
      }
    }
  }
  EXPECT_EQ(combinations, 27);
}

}  // namespace
