/*
 * Times the automatic choice of a lineup from 1,000 cards, the opening of the roster editor and
 * its redrawing. The choice needs only cards; the other two start from a lobby whose roster
 * already has a lineup, so the editor has players to show.
 */
#include <benchmark/benchmark.h>

#include "app/frame/AppScene.h"
#include "bench/Offline.h"
#include "cards/rosters/RosterManager.h"
#include "team/editor/TeamManageRosterScene.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "tests/support/Cards.h"

namespace {

using Type = TeamManageSubSceneType;

/// The team lobby of a user with 1,000 cards.
struct TeamLobby : Offline {
  TeamLobby() {
    CardList cards = TestCards::FillCardManager(1000);
    Ptr<Roster> roster = RosterManager::Inst().BuildRoster(1);
    // The roster is filled before the scene loads, so the scene finds the lineup in place from its
    // first frame.
    for (const OptimizerData& slot : LineupOptimizer::AllOptimize(cards, true)) {
      roster->ApplyLineup(slot.index, slot.position, slot.playerBase, true);
    }
    AppScene::ForceLoad(SceneType::TeamManageScene);
    driver.Frames(3);
    scene = dynamic_cast<TeamManageScene*>(AppScene::scene());
    // Sets the editor's options before it is first shown, so that every pass opens the same view:
    // batters, with the highest overall as the sort type.
    auto& editor = scene->sceneMgr.Find(Type::Roster_A).As<TeamManageRosterScene>()->setInfo;
    editor.SetLineupType(TeamManage::LineupType::Batter);
    editor.SetDHType(true);
    editor.sortType = TeamManage::PlayerSortType::HighOverall;
  }
  // The roster manager outlives the lobby, so the roster built here is removed with it.
  ~TeamLobby() override { RosterManager::Inst().Destroy(); }

  TeamManageScene* scene;
};

void Roster_AutoLineupFrom1000(benchmark::State& state) {
  const CardList cards = TestCards::FillCardManager(1000);
  for (auto _ : state) benchmark::DoNotOptimize(LineupOptimizer::AllOptimize(cards, true));
}
BENCHMARK(Roster_AutoLineupFrom1000)->Unit(benchmark::kMillisecond);

void Roster_OpenEditorWith1000(benchmark::State& state) {
  TeamLobby lobby;
  for (auto _ : state) {
    lobby.scene->sceneMgr.Change(Type::Roster_A);
    lobby.driver.Frames();
    state.PauseTiming();
    lobby.scene->sceneMgr.Change(Type::Lobby);
    // Leaving the editor is not timed. Its screen is removed as well, so that the next pass has to
    // build it again.
    lobby.scene->sceneUI->Remove(TeamManageSceneUI::kRoster);
    lobby.driver.Frames();
    state.ResumeTiming();
  }
}
BENCHMARK(Roster_OpenEditorWith1000)->Unit(benchmark::kMillisecond);

void Roster_RedrawAfterExchange(benchmark::State& state) {
  TeamLobby lobby;
  // The editor opens once before the loop; only the refresh and its frame are timed.
  lobby.scene->sceneMgr.Change(Type::Roster_A);
  for (auto _ : state) {
    lobby.scene->Refresh();
    lobby.driver.Frames();
  }
}
BENCHMARK(Roster_RedrawAfterExchange)->Unit(benchmark::kMillisecond);

}  // namespace
