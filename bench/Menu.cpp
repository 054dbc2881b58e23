/*
 * Times two menu screens without a server: the lobby as it takes in an answer, and a tab of the
 * options as it opens. Both load their scene and let three frames pass before the timer starts.
 */
#include <benchmark/benchmark.h>

#include "app/frame/AppScene.h"
#include "bench/Offline.h"
#include "menu/lobby/GameModeLobbyInfo.h"
#include "menu/lobby/GameModeScene.h"
#include "menu/options/OptionScene.h"
#include "menu/options/OptionSceneUI.h"

namespace {

struct Menu : Offline {
  explicit Menu(SceneType scene) {
    AppScene::ForceLoad(scene);
    driver.Frames(3);
  }
};

void Menu_LobbyShowsItsAnswer(benchmark::State& state) {
  Menu menu(SceneType::GameModeScene);
  auto* lobby = dynamic_cast<GameModeScene*>(AppScene::scene());
  for (auto _ : state) {
    // Hands over a new answer with default values, since none arrives from a server.
    lobby->ApplyLobby(MakePtr<Net::GameModeLobbyInfo>());
    menu.driver.Frames();
  }
}
BENCHMARK(Menu_LobbyShowsItsAnswer)->Unit(benchmark::kMillisecond);

/// Opens each tab of the options for the first time; the argument is its `OptionSubScene::Type`.
void Menu_OptionTabOpens(benchmark::State& state) {
  Menu menu(SceneType::OptionScene);
  auto* options = dynamic_cast<OptionScene*>(AppScene::scene());
  auto tab = static_cast<OptionSubScene::Type>(state.range(0));
  for (auto _ : state) {
    state.PauseTiming();
    // Takes the tab away while the timer is paused, so that the next change of state opens it anew
    // instead of finding it there.
    options->sceneUI->Remove(ToInt(tab));
    menu.driver.Frames();
    state.ResumeTiming();
    options->StateChange(tab);
    menu.driver.Frames();
  }
}
BENCHMARK(Menu_OptionTabOpens)->DenseRange(0, 2)->Unit(benchmark::kMillisecond);

}  // namespace
