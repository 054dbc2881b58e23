#include <benchmark/benchmark.h>

#include <fstream>

#include "engine/Frame.h"
#include "engine/draw/DrawList.h"
#include "tests/support/Road.h"

namespace {

/// The whole client against the stand-in, outside a test.
struct Client : Road {
  using Road::SignIn;
  void TestBody() override {}
};

double ResidentMegabytes() {
  double totalPages = 0, residentPages = 0;
  std::ifstream("/proc/self/statm") >> totalPages >> residentPages;
  return residentPages * 4096 / 1e6;
}

/// The time is the work; the counter is what a person waits for at 60 frames a second, logos and pauses included.
void FromTheLogoToTheMainMenu(benchmark::State& state) {
  for (auto _ : state) {
    Client client;
    double start = Time::real;
    client.SignIn();
    state.counters["secondsOfFrames"] = Time::real - start;
  }
}
BENCHMARK(FromTheLogoToTheMainMenu)->Unit(benchmark::kMillisecond);

/// Everything up to the draw list, the stand-in's turn included.
void AFrameOfTheMainMenu(benchmark::State& state) {
  Client client;
  client.SignIn();
  DrawList list;
  for (auto _ : state) RunFrame(1 / 60.f, [&] { list.Build(); });
  state.counters["drawCalls"] = static_cast<double>(list.batches().size());
  state.counters["megabytes"] = ResidentMegabytes();
}
BENCHMARK(AFrameOfTheMainMenu)->Unit(benchmark::kMicrosecond);

}  // namespace
