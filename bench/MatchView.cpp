#include <benchmark/benchmark.h>
#include <sys/resource.h>

#include "app/frame/GameSetting.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/SceneList.h"
#include "engine/draw/Screenshot.h"
#include "match/camera/GameCamera.h"
#include "tests/support/match/MatchScene.h"

namespace {

/// A match that the user watches, before its first pitch, with everybody on the field in view.
struct Watched : MatchScene {
  void TestBody() override {}

  void Load() { Start(Match::PlayModuleType::SingleView); }
  void GoToFirstPitch(CameraType view) {
    PlayUntil(StateType::PitchAndSteal);
    match().gameCamera.ActiveCamera(view);
    match().gameCamera.SetLock(true);
  }
  void Frame() { driver.Frames(); }
};

void MatchLoad(benchmark::State& state) {
  Watched watched;
  for (auto _ : state) watched.Load();
  // The first picture also unpacks the textures and compiles the shaders.
  auto start = std::chrono::steady_clock::now();
  Screenshot();
  state.counters["first_picture_s"] = std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
  rusage usage{};
  getrusage(RUSAGE_SELF, &usage);
  state.counters["peak_MB"] = usage.ru_maxrss / 1024;
}
BENCHMARK(MatchLoad)->Unit(benchmark::kMillisecond)->Iterations(1);

/// One frame of the match without the drawing itself: rules, motions, screens and both draw lists.
void MatchFrame(benchmark::State& state) {
  Watched watched;
  watched.Load();
  watched.GoToFirstPitch(CameraType::SingleAIPlayCamera);
  SceneList scene;
  DrawList widgets;
  for (auto _ : state) {
    watched.Frame();
    scene.Build(*SceneCamera::Main());
    widgets.Build();
  }
}
BENCHMARK(MatchFrame)->Unit(benchmark::kMillisecond)->Iterations(3000);

/// Draws the match at 800 x 480, for each graphic quality and several cameras.
void MatchPicture(benchmark::State& state) {
  GameSetting::gQuality = GameSetting::GrapicQuality(state.range(0));
  Watched watched;
  watched.Load();
  watched.GoToFirstPitch(CameraType(state.range(1)));
  Screenshot();
  for (auto _ : state) Screenshot();
  GameSetting::gQuality = GameSetting::GrapicQuality::Middle;
}
BENCHMARK(MatchPicture)
    ->Unit(benchmark::kMillisecond)
    ->ArgsProduct({{1, 2}, {ToInt(CameraType::Batter_View_01), ToInt(CameraType::SingleAIPlayCamera)}})
    ->Iterations(30);

}  // namespace
