#include "tests/support/Cards.h"

#include <benchmark/benchmark.h>
#include <malloc.h>

#include "tests/support/Tables.h"

static void Cards_Build1000(benchmark::State& state) {
  LoadTables();
  for (auto _ : state) benchmark::DoNotOptimize(TestCards::FillCardManager(1000));

  CardManager::Inst().Destroy();
  size_t before = mallinfo2().uordblks;
  TestCards::FillCardManager(1000);
  state.counters["bytes_per_card"] = (mallinfo2().uordblks - before) / 1000;
}
BENCHMARK(Cards_Build1000)->Unit(benchmark::kMillisecond);

static void Cards_RecomputeOverallOfTwentyLayers(benchmark::State& state) {
  auto card = TestCards::Card(TestCards::kStarter, 10, 3);
  for (int index = 0; index < ToInt(StatusCategory::Max); ++index) {
    card->playerStatus.Add(StatusCategory{index}, true, true);
    card->playerStatus[StatusCategory{index}].Add(1);
  }
  for (auto _ : state) {
    card->playerStatus.OnRefresh();
    benchmark::DoNotOptimize(card->overall());
  }
}
BENCHMARK(Cards_RecomputeOverallOfTwentyLayers);

template <class Comparer>
static void Cards_Sort1000(benchmark::State& state, Comparer compare) {
  const CardList cards = TestCards::FillCardManager(1000);
  for (auto _ : state) {
    CardList list = cards;
    Sort(list, [&](const auto& a, const auto& b) { return compare(*a, *b); });
    benchmark::DoNotOptimize(list);
  }
}

static int ByOverall(const PlayerBase& a, const PlayerBase& b) { return Compare(a.overall(), b.overall()); }
static int ByName(const PlayerBase& a, const PlayerBase& b) { return CompareNames(a.name(), b.name()); }
static int ByControl(const PlayerBase& a, const PlayerBase& b) {
  return Compare(a.GetStat(PlayerAddStat::P_Control), b.GetStat(PlayerAddStat::P_Control));
}
BENCHMARK_CAPTURE(Cards_Sort1000, overall, ByOverall)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(Cards_Sort1000, name, ByName)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(Cards_Sort1000, control, ByControl)->Unit(benchmark::kMillisecond);
