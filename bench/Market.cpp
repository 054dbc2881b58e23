#include "standin/market/Market.h"

#include <benchmark/benchmark.h>

#include "app/frame/AppScene.h"
#include "bench/Offline.h"
#include "cards/tables/PlayerTBL.h"
#include "engine/ui/ScrollView.h"
#include "team/recruit/PlayerRecruitAuctionScene.h"
#include "team/recruit/scene/PlayerRecruitScene.h"
#include "tests/support/Tables.h"

namespace {

// Goes round the player table as often as the count requires, and each entry costs 1 more than the
// one before. With a table of 3 rows, entries 0 and 3 would be the same player at 1000 and 1003.
// The table must be loaded first, because the remainder divides by its size.
std::vector<Auction::DefaultInfo> Players(int count) {
  const auto& all = PlayerTBL::Rows();
  std::vector<Auction::DefaultInfo> players;
  for (int i = 0; i < count; ++i) players.push_back({.playerID = all[i % all.size()].playerID, .price = 1000 + i});
  return players;
}

/// Lets the stand-in find the lowest price of each of the 50 players on a page, among 20,000 offers.
void Market_PageAmong20000Offers(benchmark::State& state) {
  LoadTables();
  StandIn::Peers peers;
  auto players = Players(20'000);
  // Each offer gets a trade number of its own, starting at 1, and the latest possible end, so that
  // none runs out during the measurement.
  for (int tradeNo = 1; const auto& player : players) {
    StandIn::Listing& listing = peers.users.CommonsOf<StandIn::Listing>().Edit(tradeNo++);
    listing = {.seller = 1, .card = {.playerID = player.playerID}, .price = player.price, .endsAt = DateTime::Max()};
  }
  for (auto _ : state) {
    // The market is made anew in each pass, so the time includes its construction as well as the
    // 50 searches.
    StandIn::Market market(peers, 2);
    for (int i = 0; i < 50; ++i) benchmark::DoNotOptimize(market.LowestPriceOf(players[i].playerID));
  }
}
BENCHMARK(Market_PageAmong20000Offers)->Unit(benchmark::kMillisecond);

struct MarketPage : Offline {
  MarketPage() {
    AppScene::ForceLoad(SceneType::PlayerRecruitScene, ToInt(PlayerRecruitSubSceneType::Auction));
    driver.Frames(3);
    market = dynamic_cast<PlayerRecruitScene*>(AppScene::scene())->Shown<PlayerRecruitAuctionScene>();
  }

  Ptr<PlayerRecruitAuctionScene> market;
};

void Market_PageIsShown(benchmark::State& state) {
  MarketPage page;
  auto players = Players(50);
  for (auto _ : state) {
    page.market->ApplyBasePrices(players, false);
    page.driver.Frames();
  }
}
BENCHMARK(Market_PageIsShown)->Unit(benchmark::kMillisecond);

/// The counter "slowest" is the time of the longest frame, in milliseconds.
void Market_ScrollThrough1000Rows(benchmark::State& state) {
  MarketPage page;
  page.market->ApplyBasePrices(Players(1000), false);
  page.driver.Frames(2);
  auto view = page.driver.Get<ScrollView>("uiPlayerValueList/List");
  double slowest = 0;
  for (auto _ : state) {
    // Moves on by 150 in each pass and returns to the top after passing 40,000. If the view
    // accepts each offset as given, step 267 reaches 40,050 and the next one goes back to 0.
    float row = view->offset().y > 40'000 ? 0 : view->offset().y + 150;
    auto before = std::chrono::steady_clock::now();
    view->SetOffset({0, row});
    page.driver.Frames();
    slowest =
        std::max(slowest, std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - before).count());
  }
  state.counters["slowest"] = slowest;
}
BENCHMARK(Market_ScrollThrough1000Rows)->Unit(benchmark::kMillisecond);

}  // namespace
