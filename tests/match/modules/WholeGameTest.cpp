#include "match/core/GameResult.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScoreBook.h"

using namespace Match;

namespace {

class WholeGameTest : public GameTest {
 protected:
  /// Gives every play of the game as text.
  static std::string Play(int number, int innings) {
    Ptr<DataManager> setUp = LeagueGame::Scheduled(number);
    setUp->setInfo.gameInning = innings;
    PlayedGame game(setUp, number);
    ScoreBook book;
    game.onFrame = [&] { book.Watch(); };
    EXPECT_TRUE(game.PlayToEnd()) << "game " << number << ": " << game.trouble;
    if (!setUp->gameResult->isValid()) return {};
    book.Close();
    EXPECT_THAT(book.faults, testing::IsEmpty()) << "game " << number;

    std::string plays;
    for (const auto& play : book.plays) plays += Format("{0} {1} {2}\n", play.bases, play.result, play.runs);
    return plays;
  }
};

TEST_F(WholeGameTest, GamesInARowEndWithASoundBook) {
  const char *first = std::getenv("FIRST_GAME"), *count = std::getenv("GAMES");
  for (int i = 0; i < (count ? ParseInt(count) : 2); ++i) Play((first ? ParseInt(first) : 0) + i, kRegulationInnings);
}

TEST_F(WholeGameTest, TheSeedDecidesTheGame) { EXPECT_EQ(Play(3, 1), Play(3, 1)); }

}  // namespace
