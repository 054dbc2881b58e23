/*
 * Checks which lineups a team accepts, what a substitution does to its slots and records, and how
 * pitches are counted on its chart. It also checks that changes tried out in MatchChangeManager
 * give the same lineup when they are replayed on the real team. The helpers reach the home team
 * through Instance, so a SimulatedMatch must exist before they are called.
 */
#include "cards/PlayerBase.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/MatchChangeManager.h"
#include "match/core/TeamManager.h"
#include "match/core/Utility.h"
#include "tests/support/match/SimulatedMatch.h"
#include "tests/support/match/Teams.h"

using namespace Match;

namespace {

using Match::FieldType;

// The setting is switched off before the home club is added. In the match that comes of it, the
// home pitcher bats ninth, in batters[8].
Ptr<DataManager> WithoutDH() {
  Ptr<DataManager> data = LeagueGame::Scheduled(0);
  data->setInfo.isWithDH = false;
  data->teamMgr->AddTeam(TestTeams::Club(2, FieldType::Home, 0, false));
  return data;
}

Team& Home() { return *Instance::gameMgr->homeTeam; }

// The player who leaves comes first here and in ChangePlayer, but MatchChangeManager::Change takes
// the one who comes in first.
bool Change(const Ref<Player>& out, const Ref<Player>& in) {
  return Home().ChangePlayer(out->matchId(), in->matchId());
}

// Each case spoils one thing in an otherwise complete club, so the refusal can have only one
// reason. Batter 3 is counted from zero, hence "number 4" in the message.
TEST(Team, ALineupWithAGapIsRefusedWithTheReason) {
  using enum PlayerPosition;
  struct Case {
    std::function<void(TeamInfo&)> spoil;
    const char* reason;
  };
  for (const auto& [spoil, reason] :
       {Case{[](TeamInfo& info) { info.starter = 11; }, "no starting pitcher"},
        Case{[](TeamInfo& info) { std::erase(info.players, info.GetLineupBatter(3)); }, "no batter number 4"},
        Case{[](TeamInfo& info) {
               std::ranges::for_each(info.GetLineupBatters(), [](auto card) {
                 if (card && card->batterPosition == SS) card->batterPosition = SB;
               });
             },
             "no player at SS"}}) {
    Ptr<TeamInfo> info = TestTeams::Club(1, FieldType::Home);
    spoil(*info);
    // The capture must be in place before Initialize, which logs the reason.
    Log::Capture log;
    EXPECT_FALSE(Team().Initialize(info));
    EXPECT_TRUE(log.Has(reason)) << reason;
  }
}

TEST(Team, AReplacedPlayerIsOutOfTheGame) {
  using enum PlayerPosition;
  SimulatedMatch match;
  match.Stage("---", 0);
  Ref<Player> starter = Home().pitcher(), reliever = Home().GetChangeableSubPitchers().front();
  ASSERT_TRUE(Change(starter, reliever));
  EXPECT_EQ(Home().pitcher(), reliever);
  EXPECT_TRUE(reliever->isPitcher() && Home().isPitcherChange);
  EXPECT_EQ(std::tuple(reliever->position(), reliever->recorder->pitcherOrder()), std::tuple(RP, 2));
  EXPECT_EQ(Home().GetChangeableSubPitchers().size(), 5u);
  // The starter has already gone out, so he cannot be replaced a second time.
  EXPECT_FALSE(Change(starter, Home().GetChangeableSubPitchers().front()));

  Ref<Player> catcher = Home().catcher(), backup = Home().GetChangeableSubBatters().front();
  // Read before the change, since it is the catcher's old slot that the backup must inherit. An
  // order of 2 below means that he is the second man to fill it.
  int slot = catcher->batterIdx();
  ASSERT_TRUE(Change(catcher, backup));
  EXPECT_EQ(Home().catcher(), backup);
  EXPECT_EQ(Home().batters[slot].get(), backup.get());
  EXPECT_EQ(std::tuple(backup->batterRec()->lineup, backup->batterRec()->order), std::tuple(slot, 2));
  EXPECT_FALSE(Contains(Home().GetChangeableSubBatters(), catcher));
}

// The ninth slot passes from the starter to the pinch hitter and on to the reliever, who is thus
// third in the batting order's slot. He is also the third pitcher, because the pinch hitter stood
// as pitcher in between.
TEST(Team, SubstitutesTakeThePitchersSlotInALineupWithoutDH) {
  SimulatedMatch match(WithoutDH());
  match.Stage("---", 0);
  Ref<Player> pinchHitter = Home().GetChangeableSubBatters().front(),
              reliever = Home().GetChangeableSubPitchers().front();
  ASSERT_EQ(Home().batters[8].get(), Home().pitcher().get());
  ASSERT_TRUE(Change(Home().pitcher(), pinchHitter));
  EXPECT_EQ(Home().pitcher(), pinchHitter);
  ASSERT_TRUE(Change(pinchHitter, reliever));
  EXPECT_EQ(Home().batters[8].get(), reliever.get());
  EXPECT_EQ(std::tuple(reliever->batterRec()->order, reliever->recorder->pitcherOrder()), std::tuple(3, 3));
  // The pinch hitter has left the lineup, but the screens still name him as the man who goes out.
  EXPECT_EQ(Home().changeList.back().outPlayer.get(), pinchHitter.get());
  EXPECT_TRUE(pinchHitter);
}

TEST(Team, EveryPitchNearThePlateFallsIntoOneCellOfTheChart) {
  Team team;
  team.IncPitchAnalysisData({0, 0.7f}, PitchType::Pitch1);
  // The refresh wipes the chart: the Pitch1 counted before it is gone from the totals below.
  team.RefreshPitchAnalysisZone();
  for (Vec2 pitch : {Vec2(Utility::strikeZoneCenter), Vec2(-5, 5), Vec2(5, -5), Vec2(20, 0)}) {
    team.IncPitchAnalysisData(pitch, PitchType::Pitch2);
  }
  // The centre falls into cell 12 and the two far corners into cells 0 and 24. The pitch at 20 is
  // too wide to count, so only three of the four Pitch2 throws are in the total.
  EXPECT_EQ(std::tuple(team.pitchAnalysis[12], team.pitchAnalysis[0], team.pitchAnalysis[24]), std::tuple(1, 1, 1));
  EXPECT_EQ(std::tuple(team.pitchTypeAnalysis[0], team.pitchTypeAnalysis[1]), std::tuple(0, 3));
}

// Each of the 60 seeds makes one to six random attempts. Random::Int leaves out its upper bound,
// so kind runs from 0 to 4: 0 fills the first place from subDefenders, 1 and 2 fill another place
// from subOffenders, and 3 and 4 trade two places. A trade may draw the same man twice, and Change
// must accept that too.
TEST(MatchChange, SubstitutionsTriedOnTheScreenGiveTheSameLineupInTheMatch) {
  for (int seed = 0; seed < 60; ++seed) {
    Random::Seed(seed);
    SimulatedMatch match;
    match.Stage("---", 0);
    MatchChangeManager changes;
    changes.Start(false);
    auto any = [](const auto& slots, int first = 0) { return slots[Random::Int(first, Count(slots))].playerID(); };
    for (int step = 0; step < 1 + seed % 6; ++step) {
      int kind = Random::Int(0, 5), out = kind == 0 ? changes.mainPlayers[0].playerID() : any(changes.mainPlayers, 1);
      int in = kind == 0  ? any(changes.subDefenders)
               : kind < 3 ? any(changes.subOffenders)
                          : any(changes.mainPlayers, 1);
      // A man who was already changed is not brought in from the bench again. Trades involve only
      // players on the field and skip this check.
      if (kind >= 3 || !changes.IsChangedPlayer(in)) {
        ASSERT_TRUE(changes.Change(in, out));
      }
    }
    // Copied before ChangeComplete, which ends the session.
    std::vector<PlayerChangeData> tried = changes.mainPlayers;
    for (const ChangeData& change : changes.ChangeComplete())
      ASSERT_TRUE(Home().ChangePlayer(change.out, change.in)) << seed;
    // The places on the screen count from 0 and the team's defenders from 1, so tried[0] belongs
    // to defender[1].
    for (int place = 0; place < Count(tried); ++place)
      EXPECT_EQ(Home().defender[place + 1], tried[place].player) << seed;
    EXPECT_FALSE(changes.isStart);
  }
}

TEST(MatchChange, TheSideAtBatOnlyReplacesItsRunnersAndItsBatter) {
  SimulatedMatch match;
  match.Stage("-2-", 0);
  MatchChangeManager changes;
  changes.Start(true);
  int runner = changes.mainPlayers[1].playerID(), batter = changes.mainPlayers[3].playerID();
  int first = changes.subOffenders[0].playerID(), second = changes.subOffenders[1].playerID();
  // Neither a trade between two men already in play nor a change for the missing player 0 is
  // allowed while batting.
  EXPECT_FALSE(changes.Change(runner, batter));
  EXPECT_FALSE(changes.Change(first, 0));
  EXPECT_FALSE(changes.IsChanged());

  changes.Change(first, batter);
  changes.Change(second, first);
  EXPECT_TRUE(changes.IsChanged() && changes.IsChangedPlayer(batter) && !changes.IsChangedPlayer(first));
  changes.Change(first, runner);
  // Only the outcome is handed on: the step in which the first substitute stood in for the batter
  // has vanished. The runner's change comes first although it was tried last.
  EXPECT_EQ(changes.ChangeComplete(), (ChangeList{{{first}, {runner}}, {{second}, {batter}}}));

  changes.Start(true);
  changes.Change(first, batter);
  changes.Reset();
  EXPECT_TRUE(changes.ChangeComplete().empty());
}

}  // namespace
