/*
 * Times building 1,000 cards, recomputing the overall of one card, and sorting 1,000 cards. One
 * function does the sorting for every order: the two macros at the end register it once for each
 * comparer and use the comparer's name in the benchmark's name.
 */
#include "tests/support/Cards.h"

#include <benchmark/benchmark.h>
#include <malloc.h>

#include "cards/lists/ListTypePlayerCardUI.h"
#include "cards/utility/CompareUtility.h"
#include "tests/support/Tables.h"

static void Cards_Build1000(benchmark::State& state) {
  LoadTables();
  for (auto _ : state) benchmark::DoNotOptimize(TestCards::FillCardManager(1000));

  // The cards of the timed loop go first, so that the difference in heap use covers one set of
  // 1,000. The division is in whole numbers and drops fractions of a byte.
  CardManager::Inst().Destroy();
  size_t before = mallinfo2().uordblks;
  TestCards::FillCardManager(1000);
  state.counters["bytes_per_card"] = (mallinfo2().uordblks - before) / 1000;
}
BENCHMARK(Cards_Build1000)->Unit(benchmark::kMillisecond);

static void Cards_RecomputeOverallOfTwentyLayers(benchmark::State& state) {
  auto card = TestCards::Card(TestCards::kStarter, 10, 3);
  // Adds one layer for each category below Max, with a value of 1, so the refresh has something to
  // add up in each of them.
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

static void Cards_Sort1000(benchmark::State& state, Manage::Utility::CardComparer* compare) {
  const CardList cards = TestCards::FillCardManager(1000);
  for (auto _ : state) {
    // Sorting changes the list itself. Without a new copy, each pass after the first would sort a
    // list that is already in order. The time includes the copy.
    CardList list = cards;
    Sort(list, compare);
    benchmark::DoNotOptimize(list);
  }
}
#define SORT_BY(order) BENCHMARK_CAPTURE(Cards_Sort1000, order, Manage::Utility::order)->Unit(benchmark::kMillisecond)
SORT_BY(CompareByName);
SORT_BY(CompareByOverRall);
SORT_BY(CompareByPosition);
SORT_BY(CompareByPrice);
SORT_BY(CompareByEnchantPoint);
SORT_BY(CompareAwakeningHighEXP);
SORT_BY(CompareByTrainingPhase);
SORT_BY(CompareByTrainingCount);
SORT_BY(CompareBatterContact);
SORT_BY(ComparePitcherControl);
SORT_BY(ComparePlayerLatest);
SORT_BY(GetMultiCompare);
SORT_BY(GetAuctionCompare);
#define LIST_BY(order) \
  BENCHMARK_CAPTURE(Cards_Sort1000, order, ListTypePlayerCardUI::order)->Unit(benchmark::kMillisecond)
LIST_BY(AscCompareByName);
LIST_BY(AscCompareByOverRall);
LIST_BY(AscCompareByLocked);
LIST_BY(AscCompareByEquipCount);
LIST_BY(AscCompareByTrainingCount);
