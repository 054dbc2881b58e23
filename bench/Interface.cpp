/*
 * Measures a frame of an interface in which part of the widgets change. A column of 20 rows holds
 * 10 cells each, and each cell consists of five widgets, which makes 200 cells and 1,000 widgets.
 * The cells keep references to the parts that the loop changes; the draw list is built inside the
 * frame, through the callback.
 */
#include <benchmark/benchmark.h>

#include "engine/Frame.h"
#include "engine/draw/DrawList.h"
#include "engine/scene/World.h"
#include "engine/ui/Label.h"
#include "engine/ui/Panel.h"
#include "engine/ui/Sprite.h"

namespace {

/// A widget: a frame with an icon, a bar and two labels. In each frame its bar, its number or its position may change.
struct Cell {
  Ref<Sprite> plate, bar;
  Ref<Label> number;

  explicit Cell(const Ref<Object>& row) {
    plate = AddSprite(row, "row", {80, 24});
    plate->object().box.flow = Flow::Row;
    AddSprite(plate->object(), "money_gold", {10, 10});
    bar = AddSprite(plate->object(), "bar_fill", {14, 6});
    bar->fillDirection = FillDirection::Horizontal;
    AddLabel(plate->object(), "Kim 선수");
    number = AddLabel(plate->object(), "0");
  }

  // The name serves twice, for the object and for the picture that the sprite shows.
  static Ref<Sprite> AddSprite(const Ref<Object>& parent, const char* name, Vec2 size) {
    Ref<Sprite> sprite = Object::Create(name, parent)->Add<Sprite>();
    sprite->spriteName = name;
    sprite->SetSize(size);
    return sprite;
  }

  static Ref<Label> AddLabel(const Ref<Object>& parent, const char* text) {
    Ref<Label> label = Object::Create("Label", parent)->Add<Label>();
    label->fontSize = 8;
    label->SetText(text);
    return label;
  }
};

/// Updates 1,000 visible widgets, lays them out and builds their draw list. In every frame 300 of them change.
void InterfaceFrame(benchmark::State& state) {
  Ref<Object> root = Object::Create("Root");
  root->Add<Panel>();
  root->box.flow = Flow::Column;
  std::vector<Cell> cells;
  for (int y = 0; y < 20; ++y) {
    Ref<Object> row = Object::Create("Row", root);
    row->box.flow = Flow::Row;
    for (int x = 0; x < 10; ++x) cells.emplace_back(row);
  }

  DrawList list;
  int frame = 0;
  for (auto _ : state) {
    ++frame;
    // Takes every second cell: 100 cells with three changes each give the 300 changes.
    for (size_t i = 0; i < cells.size(); i += 2) {
      cells[i].number->SetText(std::to_string((frame + i) % 1000));
      // Runs from 0.01 to 1 and is never 0: frame 1 gives 0.02, frame 99 gives 1 and frame 100
      // gives 0.01.
      cells[i].bar->fillAmount = static_cast<float>(frame % 100 + 1) / 100;
      // The position cycles through 1, 2 and 0, so it differs from the previous frame each time.
      cells[i].plate->object().localPosition.x = static_cast<float>(frame % 3);
    }
    RunFrame(1 / 60.f, [&] { list.Build(); });
  }

  // Both counters describe the draw list of the last frame only; the quads are added up over its
  // batches.
  state.counters["drawCalls"] = static_cast<double>(list.batches().size());
  for (const Batch& batch : list.batches()) state.counters["quads"] += static_cast<double>(batch.quads.size());
  Destroy(root);
}
BENCHMARK(InterfaceFrame)->Unit(benchmark::kMicrosecond);

}  // namespace
