#include <benchmark/benchmark.h>

#include <fstream>

#include "app/frame/AppConfig.h"
#include "engine/Frame.h"
#include "engine/draw/DrawList.h"
#include "tests/support/Road.h"

namespace {

struct Client : Road {
  void TestBody() override {}

  double SecondsToMainMenu() {
    double start = Time::real;
    SignIn();
    return Time::real - start;
  }

  double LongestPatchFrameMs() {
    AppConfig::forcesPatchMode = true;
    content.Publish("large", std::string(30 << 20, 'x'));
    Launch();
    AnswerBox();
    std::chrono::duration<double, std::milli> longest{};
    while (loginState() == LoginSceneSeq::PatchResources) {
      auto start = std::chrono::steady_clock::now();
      driver.Frames();
      longest = std::max<decltype(longest)>(longest, std::chrono::steady_clock::now() - start);
      std::this_thread::sleep_until(start + std::chrono::duration<float>(Driver::frameLength));
    }
    if (loginState() == LoginSceneSeq::Error) throw GameError("The download failed");
    return longest.count();
  }
};

/// Measures the client's work from the start to the main menu. The counter also includes the logos and the waiting, at
/// 60 frames a second.
void StartToMainMenu(benchmark::State& state) {
  Client client;
  for (auto _ : state) state.counters["seconds_on_screen"] = client.SecondsToMainMenu();
}
BENCHMARK(StartToMainMenu)->Iterations(1)->Unit(benchmark::kMillisecond)->UseRealTime();

/// Downloads everything into an empty cache, including a bundle of 30 MB.
void Patching(benchmark::State& state) {
  Client client;
  for (auto _ : state) state.counters["longest_frame_ms"] = client.LongestPatchFrameMs();
}
BENCHMARK(Patching)->Iterations(1)->Unit(benchmark::kMillisecond)->UseRealTime();

double ResidentMegabytes() {
  double totalPages = 0, residentPages = 0;
  std::ifstream("/proc/self/statm") >> totalPages >> residentPages;
  return residentPages * 4096 / 1e6;
}

/// The time of one frame without the drawing itself; it includes the stand-in's work.
void AFrameOfTheMainMenu(benchmark::State& state) {
  Client client;
  client.SecondsToMainMenu();
  DrawList list;
  for (auto _ : state) RunFrame(1 / 60.f, [&] { list.Build(); });
  state.counters["drawCalls"] = static_cast<double>(list.batches().size());
  state.counters["megabytes"] = ResidentMegabytes();
}
BENCHMARK(AFrameOfTheMainMenu)->Unit(benchmark::kMicrosecond);

}  // namespace
