/*
 * Measures how long each place in the client takes to open, one place per benchmark. The visitor
 * joins a club, signs in and waits for the answers before the timer starts. The timed part loads
 * the scene and runs 20 frames, each with its draw list.
 */
#include <benchmark/benchmark.h>

#include "app/frame/AppScene.h"
#include "engine/Frame.h"
#include "engine/draw/DrawList.h"
#include "standin/club/Clubs.h"
#include "tests/support/Road.h"

namespace {

using enum SceneType;

// Pairs of a scene and the number of its sub-scene. The position in this table is the benchmark's
// argument: 2 opens TeamManageScene with sub-scene 1. Inserting a pair shifts the arguments of
// those after it.
constexpr std::pair<SceneType, int> kPlaces[] = {
    {MainMenuScene, 0},      {TeamManageScene, 0},    {TeamManageScene, 1},    {TeamManageScene, 3},
    {TeamManageScene, 4},    {TeamManageScene, 5},    {TeamManageScene, 10},   {TeamManageScene, 11},
    {TeamManageScene, 12},   {TeamManageScene, 13},   {PlayerRecruitScene, 0}, {PlayerRecruitScene, 1},
    {PlayerRecruitScene, 2}, {PlayerRecruitScene, 3}, {MissionScene, 0},       {MissionScene, 1},
    {MissionScene, 2},       {MissionScene, 3},       {MissionScene, 5},       {MailBoxScene, 0},
    {MailBoxScene, 1},       {MailBoxScene, 2},       {FriendScene, 0},        {ClubScene, 0},
    {LegendScene, 0},        {LegendScene, 1},        {LegendScene, 3},        {MonsterScene, 0},
    {CapsuleScene, 0},       {RouletteScene, 0},      {OptionScene, 0},        {GameModeScene, 0},
    {SeasonScene, 0},        {VersusScene, 1},        {VersusScene, 2},        {HomerunScene, 0},
    {TurnVersusScene, 0},    {ChallengeScene, 0}};

struct Visitor : Road {
  Visitor() {
    // Joins before signing in, so that the user is already a member when the client starts.
    Join(peers.users, peers.user, StandIn::kNightOwls);
    SignIn();
    UntilAnswered();
  }
  void TestBody() override {}

  using Road::UntilAnswered;
};

/// Opens a scene for the first time, with the server's answers. "longest" is the longest frame in milliseconds.
void AnySceneOpens(benchmark::State& state) {
  auto [scene, subScene] = kPlaces[state.range(0)];
  state.SetLabel(Format("{0}/{1}", scene, subScene));
  Visitor visitor;
  DrawList list;
  double longest = 0;
  for (auto _ : state) {
    AppScene::ForceLoad(scene, subScene);
    for (int frame = 0; frame < 20; ++frame) {
      // Counts the processor time of the whole process, so time spent sleeping does not make a
      // frame longer.
      std::clock_t before = std::clock();
      RunFrame(1 / 60.f, [&] { list.Build(); });
      longest = std::max(longest, 1e3 * (std::clock() - before) / CLOCKS_PER_SEC);
    }
  }
  state.counters["longest"] = longest;
}
// The range includes its upper end, hence the - 1. A second iteration would no longer be a first
// opening.
BENCHMARK(AnySceneOpens)->DenseRange(0, std::size(kPlaces) - 1)->Iterations(1)->Unit(benchmark::kMillisecond);

}  // namespace
