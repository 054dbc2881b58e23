/*
 * Plays simulated games up to a chosen state or to the end, and checks the records, a forced
 * change of pitcher, the introduction of batters, the reports to the server and the hand-over to a
 * user who only fields. `Play` is the shared path: the score book watches each frame, is closed
 * once the result is valid, and its plays become text. The other tests drive a `PlayedGame`
 * themselves and look at the match between calls of `PlayUntil`.
 */
#include "match/computer/AIChangeTables.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameResult.h"
#include "match/core/GameSituation.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScoreBook.h"

using namespace Match;

namespace {

class WholeGameTest : public GameTest {
 protected:
  /// Plays a game, and returns all its plays as text.
  static std::string Play(int number, int innings, bool isWithDH = true) {
    Ptr<DataManager> setUp = LeagueGame::Scheduled(number, isWithDH);
    setUp->setInfo.gameInning = innings;
    PlayedGame game(setUp, number);
    ScoreBook book;
    game.onFrame = [&] { book.Watch(); };
    // A fatal assertion cannot be used here, because GoogleTest allows those only in functions
    // that return nothing.
    EXPECT_TRUE(game.PlayToEnd()) << "game " << number << ": " << game.trouble;
    if (!setUp->gameResult->isValid()) return {};
    book.Close();
    EXPECT_THAT(book.faults, testing::IsEmpty()) << "game " << number;

    std::string plays;
    for (const auto& play : book.plays) plays += Format("{0} {1} {2}\n", play.bases, play.result, play.runs);
    return plays;
  }
};

TEST_F(WholeGameTest, GamesInARowEndWithCorrectRecords) {
  const char *first = std::getenv("FIRST_GAME"), *count = std::getenv("GAMES");
  for (int i = 0; i < (count ? ParseInt(count) : 2); ++i) Play((first ? ParseInt(first) : 0) + i, kRegulationInnings);
}

TEST_F(WholeGameTest, PitchersBatWithoutTheDesignatedHitter) { Play(0, kRegulationInnings, false); }

TEST_F(WholeGameTest, AFielderWhoHasToPitchThrowsFastballs) {
  PlayedGame game(LeagueGame::Scheduled(0, false), 1);
  TableText noRelief(AIPlayerChangeConstTBL::Inst(), "");
  ASSERT_TRUE(game.PlayUntil(StateType::PlayerStatusView)) << game.trouble;
  Team& team = *game.match().defenseTeam;
  ChangeData change;
  change.out = team.pitcher()->matchId();
  change.in = team.GetChangeableSubBatters().front()->matchId();
  game.match().ReportPlayerChange(team, {change});
  ASSERT_TRUE(game.PlayUntil(StateType::ChangeInning)) << game.trouble;
  EXPECT_EQ(team.pitcher()->matchId(), change.in);
}

TEST_F(WholeGameTest, TheSeedDecidesTheGame) { EXPECT_EQ(Play(3, 1), Play(3, 1)); }

TEST_F(WholeGameTest, AWatchingUserSeesEachBattersCardBeforeHisFirstPitch) {
  PlayedGame game(LeagueGame::Scheduled(4), 4);
  std::set<const Player*> introduced, unknown;
  game.onFrame = [&] {
    const Player* batter = game.match().attackTeam->curBatter().get();
    if (game.match().GetGameState() == StateType::PlayerStatusView) introduced.insert(batter);
    if (game.match().GetGameState() == StateType::Throw && !introduced.contains(batter)) unknown.insert(batter);
  };
  EXPECT_TRUE(game.PlayUntil([&] { return game.match().gameInfo.inning() > 1; })) << game.trouble;
  // Passing inning 1 takes both halves, and three outs need at least three batters in each, so six
  // different men must have had their card.
  EXPECT_GE(introduced.size(), 6u);
  EXPECT_TRUE(unknown.empty());
}

/// A season's game of three innings, in which the user has the visiting team.
Ptr<DataManager> SeasonGame() {
  Ptr<DataManager> league = LeagueGame::Scheduled(0), season = MakePtr<DataManager>(GameMode::Season);
  season->setInfo = league->setInfo;
  season->setInfo.gameInning = 3;
  season->teamMgr = league->teamMgr;
  season->teamMgr->awayTeam()->bPlay = true;
  season->moduleType = PlayModuleType::SingleView;
  return season;
}

TEST_F(WholeGameTest, EveryPlayIsReportedToTheServerOnce) {
  {
    PlayedGame game(SeasonGame(), 1);
    GameKeeper& keeper = *game.match().gameKeeper;
    int heard = 0, counters = 0;
    GameKeeper::hooks().onSendTurnEnd = {[&] {
      // `heard` runs on over all the sends while the keeper is reset after each one. If the first
      // send holds play 1, the next must start with 2, so a play that is repeated or left out
      // breaks the sequence.
      for (const auto& entry : keeper.situations()) EXPECT_EQ(entry.sequence, ++heard);
      // Has to come before the reset, since it reads the records that were gathered for this send.
      counters += Count(keeper.awayTeamData.batterRecords);
      keeper.Reset();
      return true;
    }};
    GameKeeper::hooks().onSendInningChange = {[] { return true; }};
    ASSERT_TRUE(game.PlayUntil(StateType::ChangeInningEnd)) << game.trouble;
    EXPECT_EQ(heard, game.match().gameSituation.count());
    EXPECT_GE(std::min(heard, counters), kOutsPerHalf);

    // The match must wait in this state until it is released, however many frames go by.
    for (int frame = 0; frame < 300; ++frame) game.Frame();
    EXPECT_EQ(game.match().GetGameState(), StateType::ChangeInningEnd);
    GameKeeper::UnPauseInningChange();
    EXPECT_TRUE(game.PlayUntil(StateType::BatterAdmission)) << game.trouble;
  }
  // The hook refers to the keeper and to counters of the block that has just ended, so a send must
  // not reach it once the match is gone.
  EXPECT_FALSE(GameKeeper::OnSend_INGAME_TURNEND());
}

TEST_F(WholeGameTest, AUserWhoOnlyFieldsTakesOverWhenTheirTeamFields) {
  Ptr<DataManager> setUp = SeasonGame();
  setUp->SetPlayStyle(PlayPart::Defense);
  PlayedGame game(setUp, 1);
  ASSERT_TRUE(game.PlayUntil(StateType::ChangeInningEnd)) << game.trouble;
  // The user has the visiting team, which bats first. The game therefore starts in the
  // `SingleView` of `SeasonGame` and must have switched by the time that team takes the field.
  EXPECT_EQ(game.match().curModuleType(), PlayModuleType::Single);
  EXPECT_TRUE(game.match().defenseTeam->isControl() && game.match().attackTeam->isAI());
}

}  // namespace
