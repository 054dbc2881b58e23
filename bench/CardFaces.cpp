#include <benchmark/benchmark.h>

#include "cards/widgets/SmallCardItem.h"
#include "engine/layout/Template.h"
#include "tests/support/Cards.h"

/// What a scrolling list pays for each card that comes into sight.
static void SmallCardApply(benchmark::State& state) {
  CardList cards = TestCards::FillCardManager(100);
  Ref<SmallCardItem> face = Instantiate(LoadTemplate<SmallCardItem>("PlayerCard/SmallCard"));
  for (const auto& card : cards) face->Apply(card);
  size_t next = 0;
  for (auto _ : state) face->Apply(cards[next++ % cards.size()]);
  Destroy(face->object());
}
BENCHMARK(SmallCardApply)->Unit(benchmark::kMicrosecond);
