#include <benchmark/benchmark.h>

#include "cards/widgets/SmallCardItem.h"
#include "engine/layout/Template.h"
#include "tests/support/Cards.h"

/// Fills a small card, as a list does for each card that scrolls into view.
static void SmallCardApply(benchmark::State& state) {
  CardList cards = TestCards::FillCardManager(100);
  Ref<SmallCardItem> face = Instantiate(LoadTemplate<SmallCardItem>("PlayerCard/SmallCard"));
  for (const auto& card : cards) face->Apply(card);
  size_t next = 0;
  for (auto _ : state) face->Apply(cards[next++ % cards.size()]);
  Destroy(face->object());
}
BENCHMARK(SmallCardApply)->Unit(benchmark::kMicrosecond);
