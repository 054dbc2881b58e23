/*
 * Plays scheduled games in which a user acts on every frame, and checks that each still reaches
 * its end and that the score book finds no fault. The game number picks the schedule, the user's
 * team and the automatic options, so the number in a failure message is enough to repeat it.
 */
#include "app/frame/GameSetting.h"
#include "match/actors/PlayerManager.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "match/modules/GameModule.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/RecklessUser.h"
#include "tests/support/match/ScoreBook.h"

using namespace Match;

namespace {

using UserPlayTest = GameTest;

TEST_F(UserPlayTest, NoCommandSpoilsTheRecordsOrStopsTheGame) {
  const char *first = std::getenv("FIRST_GAME"), *count = std::getenv("GAMES");
  for (int i = 0; i < (count ? ParseInt(count) : 2); ++i) {
    int number = (first ? ParseInt(first) : 0) + i;
    Ptr<DataManager> setUp = LeagueGame::Scheduled(number);
    setUp->moduleType = PlayModuleType::Single;
    setUp->teamMgr->gameTeams[number % 2]->bPlay = true;
    // With the parity above, four numbers in a row cover both teams with and without the options:
    // 0 and 1 play without them, 2 and 3 with them.
    GameSetting::IsPlayOptionAutoThrow = GameSetting::IsPlayOptionAutoRunning = number % 4 >= 2;
    PlayedGame game(setUp, number);
    RecklessUser user(game.match(), number);
    ScoreBook book;
    game.onFrame = [&] {
      book.Watch();
      user.Act();
    };
    bool isOver = game.PlayToEnd();
    EXPECT_TRUE(isOver) << "game " << number << ": " << game.trouble;
    if (isOver) book.Close();
    EXPECT_THAT(book.faults, testing::IsEmpty()) << "game " << number;
  }
  // These settings are static and would otherwise carry over into later tests.
  GameSetting::IsPlayOptionAutoThrow = GameSetting::IsPlayOptionAutoRunning = false;
}

}  // namespace
