#include "cards/PlayerBase.h"
#include "match/core/DataManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameResult.h"
#include "match/core/GameScore.h"
#include "match/core/TeamManager.h"
#include "match/records/GameRecorder.h"
#include "match/simulation/AISimulationDataTBL.h"
#include "match/simulation/RelayMatchSimulator.h"
#include "tests/support/Tables.h"
#include "tests/support/match/SimulatedMatch.h"

using namespace Running;
using testing::IsEmpty;
using enum AISimulationDataType;
using enum SimulationResult;

namespace {

/// A table of chances in which the named ones are certain and all others zero.
std::string Certain(const std::vector<AISimulationDataType>& chances) {
  std::array<int, ToInt(AISimulationDataType::_MAX)> lines{-1, 1};
  for (auto chance : chances) lines[ToInt(chance)] = lines[ToInt(chance) + 1] = 101;
  std::string text;
  for (int value : lines) text += Format("{0},{0},{0}\n", value);
  return text;
}

constexpr auto kOut = APM_OUT_PER_MIN, kGrounder = APM_OUT_I_PER_MIN, kTwo = APM_OUT_InD_PER_MIN;
constexpr auto kRun = APM_OUT_I_RUN_TRY_PER_MIN, kRunSafe = APM_OUT_I_RUN_SUC_PER_MIN;
constexpr auto kStretch = APM_HIT_PLUSBASE_TRY_PER_MIN, kStretchSafe = APM_HIT_PLUSBASE_SUC_PER_MIN;

TEST(Simulator, MovesTheRunnersAndKeepsTheBook) {
  struct Case {
    const char* name;
    std::vector<AISimulationDataType> chances;
    std::string before;
    int outs;
    SimulationResult result;
    std::string after;
    int outsAfter, runs;
  };
  const Case cases[] = {
      {"a walk pushes only the forced", {APM_BB_PER_MIN}, "1-3", 0, _BALLS, "123", 0, 0},
      {"a hit batter forces a run in", {APM_HB_PER_MIN}, "123", 2, _BALLS_1POINT, "123", 2, 1},
      {"station to station", {}, "123", 0, _HIT_1POINT, "123", 0, 1},
      {"an extra base for both", {kStretch, kStretchSafe}, "12-", 0, _HIT_1POINT, "1-3", 0, 1},
      {"a run before the third out at home", {kStretch}, "123", 2, _HIT_1POINT, "", 3, 1},
      {"a double", {APM_HIT_2B_PER_MIN}, "12-", 1, _HIT_2BASE_1POINT, "-23", 1, 1},
      {"a triple", {APM_HIT_3B_PER_MIN}, "1-3", 1, _HIT_3BASE_2POINT, "--3", 1, 2},
      {"a grand slam", {APM_HIT_HR_PER_MIN}, "123", 0, _HOMERUN_4RUNNER, "---", 0, 4},
      {"a sacrifice fly",
       {kOut, APM_OUT_O_HOME_TRY_PER_MIN, APM_OUT_O_HOME_SUC_PER_MIN},
       "-23",
       1,
       _OUTFIELD_F_OUT_3BASE_2_HOME_1POINT,
       "-2-",
       2,
       1},
      {"no tag-up with two outs",
       {kOut, APM_OUT_O_HOME_TRY_PER_MIN, APM_OUT_O_HOME_SUC_PER_MIN},
       "--3",
       2,
       _OUTFIELD_F_OUT,
       "",
       3,
       0},
      {"doubled up at third",
       {kOut, APM_OUT_O_RUN_TRY_PER_MIN},
       "-2-",
       0,
       _OUTFIELD_F_OUT_2BASE_2_3BASE_OUT,
       "---",
       2,
       0},
      {"two by way of home", {kOut, kGrounder, kTwo}, "123", 0, _INFIELD_B_2OUT, "-23", 2, 0},
      {"two by way of second", {kOut, kGrounder, kTwo}, "1-3", 0, _INFIELD_B_2OUT, "--3", 2, 0},
      {"a run on a ground out", {kOut, kGrounder}, "123", 1, _INFIELD_B_OUT_3BASE_2_HOME_1POINT, "-23", 2, 1},
      {"both move up", {kOut, kGrounder, kRun, kRunSafe}, "-23", 0, _INFIELD_B_OUT_3BASE_2_HOME_1POINT, "--3", 1, 1},
      {"cut down at home, batter safe", {kOut, kGrounder, kRun}, "-23", 0, _INFIELD_B_OUT, "1-3", 1, 0},
      {"cut down at third, batter safe", {kOut, kGrounder, kRun}, "-2-", 0, _INFIELD_B_2BASE_2_3BASE_OUT, "1--", 1, 0},
      {"a steal behind a man on third",
       {APM_STEAL_1BR_TRY_PER_MIN, APM_STEAL_1BR_SUC_PER_MIN},
       "1-3",
       0,
       _STEAL_12BASE,
       "-23",
       0,
       0},
      {"no steal into an occupied base", {APM_STEAL_1BR_TRY_PER_MIN, kOut}, "12-", 0, _OUTFIELD_F_OUT, "12-", 1, 0},
      {"caught stealing", {APM_STEAL_2BR_TRY_PER_MIN}, "-2-", 0, _STEAL_23BASE_FAIL, "---", 1, 0},
      {"a steal of home", {APM_STEAL_3BR_TRY_PER_MIN, APM_STEAL_3BR_SUC_PER_MIN}, "--3", 2, _STEAL_3HBASE, "---", 2, 1},
  };
  for (const Case& play : cases) {
    SCOPED_TRACE(play.name);
    SimulatedMatch match;
    TableText odds(AISimulationDataTBL::Inst(), Certain(play.chances));
    match.Stage(play.before, play.outs);
    SimulationTurnResult turn;
    match.simulator().GameUpdate(turn);

    bool isSteal = play.result >= _STEAL_12BASE && play.result <= _STEAL_3HBASE_FAIL;
    EXPECT_EQ(NameOf(match.simulator().simulationResult()), NameOf(play.result));
    EXPECT_EQ(Info().outCount, play.outsAfter);
    EXPECT_EQ(Info().isThreeOuts() ? "" : ScoreBook::Bases(), play.after);
    EXPECT_EQ(Info().awayScore(), play.runs);
    EXPECT_EQ(ScoreBook::Totals().runs, play.runs);
    EXPECT_EQ(ScoreBook::Totals().turns, !isSteal);
    EXPECT_EQ(Game().attackTeam->curBattingOrder, !isSteal);
    EXPECT_EQ(Game().defenseTeam->pitcher()->recorder->GetRecord(PitcherRecord::Type::Outs),
              play.outsAfter - play.outs);
  }
}

TEST(Simulator, NothingImpossibleHappensAndTheGamesLookLikeBaseball) {
  constexpr int kGames = 120;
  Log::Capture log;
  int runs = 0, hits = 0, atBats = 0, pitchers = 0;
  for (int number = 0; number < kGames; ++number) {
    Random::Seed(number);
    auto data = LeagueGame::Scheduled(number, number % 4 > 0);
    data->setInfo.isAllStar = number % 10 == 9;
    SimulatedMatch match(data);
    ASSERT_THAT(match.Play().faults, IsEmpty()) << "game " << number;
    EXPECT_EQ(data->gameResult->homeScore(), Info().homeScore());
    ScoreBook::Line line = ScoreBook::Totals();
    runs += line.runs, hits += line.hits(), atBats += line.atBats();
    pitchers += Game().gameRecorder.homeTeam.MaxPitcherOrder();
  }
  EXPECT_THAT(log.errors, IsEmpty());
  EXPECT_NEAR(runs / (2. * kGames), 4.6, 0.8);
  EXPECT_NEAR(double(hits) / atBats, .26, .02);
  EXPECT_NEAR(double(pitchers) / kGames, 4, 1.5);
}

TEST(Simulator, BetterCardsWinMoreOftenButNotAlways) {
  constexpr int kGames = 150;
  int wins = 0;
  for (int number = 0; number < kGames; ++number) {
    Random::Seed(number);
    auto data = LeagueGame::Scheduled(number);
    for (auto& card : data->teamMgr->awayTeam()->players) card->SetEnchant(10);
    SimulatedMatch match(data);
    match.simulator().Start();
    wins += Info().awayScore() > Info().homeScore();
  }
  EXPECT_THAT(double(wins) / kGames, testing::DoubleNear(.75, .17));
}

TEST(Simulator, TheSameSeedGivesTheSameGame) {
  auto story = [](int seed) {
    Random::Seed(seed);
    SimulatedMatch match;
    std::string text;
    for (auto& play : match.Play().plays) text += play.bases + NameOf(play.result);
    return text;
  };
  std::string first = story(1);
  EXPECT_NE(story(2), first);
  EXPECT_EQ(story(1), first);
}

TEST(Simulator, NoTableMakesAGameEndless) {
  SimulatedMatch match;
  TableText nobodyIsEverOut(AISimulationDataTBL::Inst(), Certain({APM_BB_PER_MIN}));
  EXPECT_FALSE(match.simulator().Start());
}

TEST(Simulator, BadTeamsOrTablesStartNoGameAndTheLogSaysWhy) {
  auto fails = [](const Ptr<Match::DataManager>& data) {
    Log::Capture log;
    bool isStarted = Match::Instance::Initialize(data, nullptr, true);
    Match::Instance::Destroy();
    return !isStarted && !log.errors.empty();
  };
  auto noCatcher = LeagueGame::Scheduled(0);
  std::erase_if(noCatcher->teamMgr->homeTeam()->players,
                [](auto& card) { return card->batterPosition == PlayerPosition::C; });
  EXPECT_TRUE(fails(noCatcher));

  auto oneTeam = LeagueGame::Scheduled(0);
  oneTeam->teamMgr->gameTeams.pop_back();
  EXPECT_TRUE(fails(oneTeam));

  Log::Capture log;
  for (const auto& text : {std::string("-40,-40,-40\n40,40,40\n70,70,70"), Certain({APM_DEFAULT_VALUE_MIN})}) {
    TableText damaged(AISimulationDataTBL::Inst(), text);
    EXPECT_TRUE(fails(LeagueGame::Scheduled(0)));
  }
}

// A relay is a match that is simulated turn by turn for `RelayPlayModule`, which reports each turn to the user.
TEST(RelaySimulator, LeavesTheBattingOrderToItsModuleAndOnlyRequestsSubstitutions) {
  SimulatedMatch match;
  TableText odds(AISimulationDataTBL::Inst(), Certain({APM_HIT_HR_PER_MIN}));
  Game().gameKeeper = MakePtr<Match::GameKeeper>(Game());
  std::vector<Match::ChangeList> asked;
  Match::GameKeeper::hooks().onSendPlayerChange.send = [&](bool isAway, const Match::ChangeList& list) {
    EXPECT_FALSE(isAway);
    asked.push_back(list);
    return true;
  };
  RelayMatchSimulator relay;
  relay.GameStart();
  auto starter = Game().defenseTeam->pitcher();

  SimulationTurnResult turn;
  do {
    ASSERT_TRUE(relay.GameUpdate(turn));
    relay.InitBatter();
    EditInfo().ballCount = EditInfo().strikeCount = 0;
  } while (turn == SimulationTurnResult::_SCORE);

  EXPECT_EQ(turn, SimulationTurnResult::_CHANGE_PITCHER);
  EXPECT_EQ(Game().attackTeam->curBattingOrder, 0);
  EXPECT_EQ(Game().defenseTeam->pitcher(), starter);
  ASSERT_EQ(asked.size(), 1);
  EXPECT_EQ(asked[0].at(0).out, starter->matchId());
}

}  // namespace
