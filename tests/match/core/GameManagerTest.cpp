/*
 * Exercises GameManager inside a match that has been played up to the first pitch. PlayedGame
 * brings the match there, and the tests then alter the shared game information or call single
 * methods and read the effect from players, bases and state. The manager and the keeper's hooks
 * are both global, so the destructor clears the hooks lest one test's answer reach the next.
 */
#include "match/actors/PlayerManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "match/core/tables/GameRuleTBL.h"
#include "match/presentation/tables/IngameDirectionConditionTBL.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

/// A match at its first pitch.
class GameManagerTest : public GameTest {
 protected:
  // EXPECT rather than ASSERT: a fatal assertion returns from its function and cannot be used in a
  // constructor.
  GameManagerTest() { EXPECT_TRUE(game.PlayUntil(StateType::PlayerStatusView)) << game.trouble; }
  ~GameManagerTest() override {
    GameKeeper::hooks() = {};
    EXPECT_THAT(game.log.errors, testing::IsEmpty());
  }

  static GameManager& match() { return *Instance::gameMgr; }
  static MatchId Batter(int slot) { return match().attackTeam->batters[slot]->matchId(); }
  static MatchId On(E_PLAYER_POSITION base) {
    Ref<Player> runner = match().playerMgr.GetPlayer(base);
    return runner ? runner->matchId() : MatchId{};
  }

  PlayedGame game{LeagueGame::Scheduled(0), 1};
};

TEST_F(GameManagerTest, NoMatchStartsWithoutBothTeams) {
  Ptr<DataManager> setUp = LeagueGame::Scheduled(0);
  setUp->teamMgr->gameTeams.pop_back();
  Log::Capture refusal;
  EXPECT_FALSE(Instance::Initialize(setUp, nullptr, true));
  EXPECT_TRUE(refusal.Has("no Home team"));
}

TEST_F(GameManagerTest, APinchRunnerTakesOverTheBase) {
  // First, second and third base in this order, so batter 8 stands on second.
  match().SynchRunner({Batter(0), Batter(8), MatchId{}});

  // Read before the change, because afterwards this man is found in slot 8.
  MatchId bench = Batter(9);
  match().ReportPlayerChange(*match().attackTeam, {{.in = bench, .out = Batter(8)}});
  EXPECT_EQ(On(ePP_RUNNER_2B), bench);
  EXPECT_EQ(Batter(8), bench);
  EXPECT_EQ(match().GetNextGameState(), StateType::ChangePlayer);
}

TEST_F(GameManagerTest, ASubstitutionWaitsForTheServersAnswer) {
  // The hook answers true for the visitors, which leaves the change pending: the match pauses and
  // the starter keeps his slot.
  GameKeeper::hooks().onSendPlayerChange = {[](bool isAway, const ChangeList&) { return isAway; }};
  MatchId starter = Batter(0);
  match().ReportPlayerChange(*match().awayTeam, {{.in = Batter(9), .out = starter}});
  EXPECT_EQ(match().GetGameState(), StateType::Pause);
  EXPECT_EQ(Batter(0), starter);
}

TEST_F(GameManagerTest, PitchesTireThePitcherAndRestRestoresHim) {
  using enum GameRuleData;
  auto rule = &GameRuleTBL::GetData;
  Player& pitcher = *match().defenseTeam->pitcher();
  float fresh = pitcher.StaminaValue();
  match().EditInfo().pitch.pitchRelease = PitchRelease::Best;
  // Halfway between the limits, so each pitch costs the base rate plus the mean of minimum and
  // maximum. The home run is charged once, not ten times.
  match().EditInfo().pitch.SetReleaseRate(0.5f);
  match().CalcPitcherStamina(DecreaseStaminaType::Homerun, 10);
  float pitch = rule(PITCH_DECREASE_STAMINA_SP) + (rule(Best_Decrease_Con_Min) + rule(Best_Decrease_Con_Max)) / 2;
  float tired = pitcher.StaminaValue();
  EXPECT_NEAR(fresh - tired, 10 * pitch + rule(HR_Decrease_Con), 1e-3);

  // Without a new inning there is no rest, so the value must stay exactly the same.
  match().RecoveryPitcherStamina();
  EXPECT_EQ(pitcher.StaminaValue(), tired);
  match().EditInfo().SetInning(2);
  match().RecoveryPitcherStamina();
  EXPECT_GT(pitcher.StaminaValue(), tired);
  EXPECT_LE(pitcher.StaminaValue(), tired + rule(RECOVERY_INN_LIMIT));
}

TEST_F(GameManagerTest, AMissedSwingGoesWhereTheBatterAimed) {
  auto miss = [](float x, float y, bool isLeft) {
    // The sides are mirrored for a left-handed batter: the same aim of -1, 1 is top left for one
    // and top right for the other.
    return match().GetHutSwingType(GameManager::GetHitBlendXYIndex(x, y, isLeft), false);
  };
  EXPECT_EQ(miss(-1, 1, false), SwingType::Hut_TL);
  EXPECT_EQ(miss(-1, 1, true), SwingType::Hut_TR);
  EXPECT_EQ(miss(0, -1, true), SwingType::Hut_Bottom);
  EXPECT_EQ(miss(1, 0, false), SwingType::Hut_Right);
  // With two strikes a centred miss becomes one of the two Out swings, and either is accepted.
  match().EditInfo().strikeCount = 2;
  EXPECT_THAT(miss(0, 0, false), testing::AnyOf(SwingType::OutLeft, SwingType::OutRight));
}

TEST_F(GameManagerTest, ARandomSceneIsChosenByWeightAmongThoseThatFit) {
  auto row = [](int link, int seconds, int farthest, int weight) {
    return Format("Start,{0},0,0,{1},0,0,0,0,0,2,{2},0,0,0,0,0,{3}\n", link, seconds, farthest, weight);
  };
  // At distance 50 the last row, limited to 10, does not fit, and weight 0 is not drawn. Weight 30
  // brings about 600 of 2000 calls, not the 1176 that 30 out of the 51 fitting would give; about
  // half of the calls end with length 0.
  TableText rows(IngameDirectionConditionTBL::Inst(),
                 row(-1, 9, 99, 1) + row(1, 1, 99, 30) + row(2, 2, 99, 20) + row(3, 3, 99, 0) + row(4, 4, 10, 50));
  match().EditInfo().impactDistance = 50;
  std::map<int, int> timesByLength;
  for (int i = 0; i < 2000; ++i) {
    float length;
    match().PlayDirection(IngameDirectionType::Start, length);
    ++timesByLength[TruncToInt(length)];
  }
  EXPECT_EQ(Count(timesByLength), 3);
  EXPECT_NEAR(timesByLength[0], 1000, 70);
  EXPECT_NEAR(timesByLength[1], 600, 70);
}

}  // namespace
