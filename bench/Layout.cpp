/*
 * Times the layout of a column with 200 copies of one row; a row is a sprite with four widgets
 * inside, which makes 1,000 in all.
 */
#include <benchmark/benchmark.h>

#include "engine/layout/LayoutReader.h"
#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "engine/ui/Arrange.h"

static void ArrangeThousandWidgets(benchmark::State& state) {
  Template row(ReadLayout(R"(<Sprite flow="Row" gap="8" padding="4">
    <Sprite size="24"/><Label text="Name"/><Label text="Club" share="1"/><Label text="0.321"/></Sprite>)"));
  Ref<Object> list = Object::Create("List");
  list->box.flow = Flow::Column;
  for (int i = 0; i < 200; ++i) Instantiate(row.root, list);
  for (auto _ : state) ArrangeAll();
  // Removes the rows, which later benchmarks would otherwise arrange too.
  World::Inst().Clear();
}
BENCHMARK(ArrangeThousandWidgets)->Unit(benchmark::kMicrosecond);
