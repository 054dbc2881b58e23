#include <benchmark/benchmark.h>

#include <ctime>

#include "economy/shop/GoodsManager.h"
#include "economy/shop/ShopPopUpUI.h"
#include "standin/packs/Packs.h"
#include "tests/economy/shop/ShopRoad.h"
#include "ui/screens/MainUI.h"

namespace {

struct Shop : ShopRoad {
  Shop() {
    SignIn();
    UntilAnswered();
  }
  void TestBody() override {}

  void Open() {
    Tap("Btn_Shop");
    Until([] { return bool(ShopPopUp::Inst); }, "the shop");
    UntilAnswered();
  }
  void Show(int count) {
    const auto& offered = GoodsManager::Inst().goodsList;
    std::vector<Ptr<GoodsData>> goods;
    for (int i = 0; i < count; ++i) goods.push_back(offered[i % offered.size()]);
    MainUI::GetUI<ShopPopUpUI>(UI::ShopPopup)->ShowGoods(goods);
    driver.Frames();
  }
  /// Opens a pack of cards, and returns how long this thread has worked in the longest frame, in milliseconds.
  double OpenPack(int cards) {
    constexpr int kGoldPack = 103;
    double longest = 0;
    peers.Transact("opening", [&] { StandIn::OpenItem(peers.game.session(), kGoldPack, cards); });
    while (!driver.IsShown("button_Close")) {
      double start = WorkMs();
      driver.Frames();
      longest = std::max(longest, WorkMs() - start);
      if (driver.IsShown("button_Next")) driver.Tap("button_Next");
    }
    driver.Tap("button_Close");
    return longest;
  }

 private:
  static double WorkMs() {
    timespec time{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
  }
};

/// Opens the shop for the first time, beginning with the tap; the time includes the answers and the waiting.
void Shop_OpensWith200Goods(benchmark::State& state) {
  Shop shop;
  for (auto _ : state) {
    shop.Open();
    shop.Show(200);
  }
}
BENCHMARK(Shop_OpensWith200Goods)->Iterations(1)->Unit(benchmark::kMillisecond);

void Shop_APackOf12Opens(benchmark::State& state) {
  Shop shop;
  double longest = 0;
  for (auto _ : state) longest = std::max(longest, shop.OpenPack(12));
  state.counters["longest_frame_ms"] = longest;
}
BENCHMARK(Shop_APackOf12Opens)->Iterations(5)->Unit(benchmark::kMillisecond);

}  // namespace
