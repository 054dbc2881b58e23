/*
 * Times three basic costs: copying a template, running a frame over objects that do nothing, and
 * opening a message box again and again.
 */
#include <benchmark/benchmark.h>

#include "engine/Frame.h"
#include "engine/layout/LayoutReader.h"
#include "engine/layout/Template.h"
#include "engine/scene/World.h"
#include "tests/support/Tables.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"

namespace {

void CopyATemplateOf50Objects(benchmark::State& state) {
  // Each row has 7 objects, counting itself and the label in the button. Seven rows make 49, and
  // the column around them is the 50th.
  std::string rows;
  for (int i = 0; i < 7; ++i) {
    rows += "<Row><Sprite/><Sprite/><Label text='Name'/><Label text='99'/><Button><Label text='Buy'/></Button></Row>";
  }
  Template layout(ReadLayout("<Column>" + rows + "</Column>"));
  for (auto _ : state) {
    Ref<Object> copy = Instantiate(layout.root);
    state.PauseTiming();
    // The copy is removed while the timer is paused, so only the copying counts and copies do not
    // pile up.
    Destroy(copy);
    RunFrame(0);
    state.ResumeTiming();
  }
}
BENCHMARK(CopyATemplateOf50Objects)->Unit(benchmark::kMicrosecond);

void AFrameWith10000IdleObjects(benchmark::State& state) {
  // The component adds no behavior, so what is measured is the frame's own cost for 10,000
  // objects.
  struct Idle : Component {};
  for (int i = 0; i < 10000; ++i) Object::Create("idle")->Add<Idle>();
  for (auto _ : state) RunFrame(1 / 60.f);
  World::Inst().Clear();
}
BENCHMARK(AFrameWith10000IdleObjects)->Unit(benchmark::kMicrosecond);

void OpenTheMessageBoxAgain(benchmark::State& state) {
  LoadTables();
  MainUI::Initialize();
  for (auto _ : state) {
    // Nothing in the loop closes the box, so later passes open it over the previous one.
    MessageBoxUI::Open({.msgType = MsgType::OkCancel, .msg = "Expand the inventory?"}, {.nCash = 100});
    RunFrame(0);
  }
  MainUI::Destroy();
}
BENCHMARK(OpenTheMessageBoxAgain)->Unit(benchmark::kMicrosecond);

}  // namespace
