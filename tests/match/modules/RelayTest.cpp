#include <random>

#include "app/frame/GameSetting.h"
#include "engine/draw/Shadows.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameScore.h"
#include "match/core/Team.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/modules/GameModule.h"
#include "match/modules/RelayPlayModule.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScoreBook.h"

using namespace Match;

namespace {

/// A relay is a match in which the simulator decides each turn and panels report it. Here there are no panels: every
/// turn counts as shown at once.
class Relay : public GameTest {
 protected:
  void Start(int number, const std::function<void(DataManager&)>& prepare = {}) {
    game.reset();
    Ptr<DataManager> setUp = LeagueGame::Scheduled(number);
    setUp->moduleType = PlayModuleType::SingleAI;
    if (prepare) prepare(*setUp);
    game.emplace(setUp, number);
    book.emplace().FollowReports();
    game->onFrame = [this] {
      RelayPlayModule::OnEffectCompleteTurnEnd();
      onFrame();
    };
  }
  void PlayToASoundEnd() {
    ASSERT_TRUE(game->PlayToEnd()) << game->trouble;
    book->Close();
    EXPECT_THAT(book->faults, testing::IsEmpty());
  }
  GameManager& match() { return game->match(); }
  int PlayersInSight() {
    auto isSeen = [](const Ptr<Player>& player) { return player->playerObject && player->playerObject->activeSelf(); };
    return std::ranges::count_if(match().awayTeam->players(), isSeen) +
           std::ranges::count_if(match().homeTeam->players(), isSeen);
  }

  std::optional<PlayedGame> game;
  std::optional<ScoreBook> book;
  Callback<> onFrame;
};

int Games(int usual) { return std::getenv("GAMES") ? ParseInt(std::getenv("GAMES")) : usual; }

TEST_F(Relay, AGameEndsWithCorrectRecords) {
  for (int number = 0; number < Games(1); ++number) {
    Start(number);
    PlayToASoundEnd();
  }
}

TEST_F(Relay, TheErrorsOfAnEarlierInningStayOnTheBoard) {
  Start(0);
  match().gameInfo.gameScore->awayRecord.errors = 2;
  ASSERT_TRUE(game->PlayToEnd()) << game->trouble;
  EXPECT_EQ(match().gameInfo.gameScore->awayRecord.errors, 2);
}

TEST_F(Relay, SwitchingToAndFromTheRelayAtAnyMomentKeepsScoreAndPlayers) {
  int changesWithRunners = 0;
  for (int number = 0; number < Games(1); ++number) {
    SCOPED_TRACE(number);
    Start(number);
    std::minstd_rand whim(number + 1);
    PlayModuleType module = PlayModuleType::SingleAI;
    onFrame = [&] {
      StateType state = match().GetGameState();
      if (std::exchange(module, match().curModuleType()) != module) changesWithRunners += ScoreBook::Bases() != "---";
      if (state < StateType::BatterAdmission || state > StateType::Score) return;
      if (module == PlayModuleType::SingleAI || state == StateType::ThrowStart) {
        int inPlay = Count(kFielderRoles) + 1 + match().playerMgr.GetRunnerCount();
        ASSERT_EQ(PlayersInSight(), module == PlayModuleType::SingleAI ? 0 : inPlay);
      }
      if (whim() % (state == StateType::PitchAndSteal && module != PlayModuleType::SingleAI ? 4 : 300) != 0) return;
      module == PlayModuleType::SingleAI ? match().gameInterface.OnViewMode(true)
                                         : match().gameInterface.OnSimulataionMode(true);
    };
    PlayToASoundEnd();
  }
  EXPECT_GT(changesWithRunners, 2);
}

TEST_F(Relay, TheUserPlaysTheChosenHalfInningsAtTheMatchsLevel) {
  struct Case {
    PlayPart style;
    int passInning, inning;
    InningType half;
  };
  for (Case each : {Case{PlayPart::All, 3, 3, InningType::Top}, Case{PlayPart::Attack, 2, 2, InningType::Top},
                    Case{PlayPart::Defense, 2, 2, InningType::Bottom}}) {
    Start(0, [&](DataManager& setUp) {
      setUp.setInfo.playStyle = each.style;
      setUp.setInfo.passInning = each.passInning;
      setUp.setInfo.gameLevel = GameLevel::Hard;
    });
    match().awayTeam->bPlay = true;
    ASSERT_TRUE(game->PlayUntil([&] { return match().curModuleType() == PlayModuleType::Single; })) << game->trouble;
    ASSERT_TRUE(game->PlayUntil(StateType::BatterAdmission)) << game->trouble;
    EXPECT_EQ(match().gameInfo.inning(), each.inning);
    EXPECT_EQ(match().gameInfo.inningType(), each.half);
    EXPECT_EQ(GlobalConstTBL::level, GlobalConstLevel::Hard);
  }
}

TEST_F(Relay, OnlyAPlayedGameDrawsThePlayersShadowsInFull) {
  Start(0);
  GameSetting::IsRealTimeShadowDrawing = true;
  for (PlayModuleType type :
       {PlayModuleType::Single, PlayModuleType::SingleAI, PlayModuleType::NetworkAI, PlayModuleType::ChallengeAI}) {
    GameModule::Create(type);
    EXPECT_EQ(Shadows::areRealTime, type == PlayModuleType::Single) << NameOf(type);
  }
  GameSetting::IsRealTimeShadowDrawing = Shadows::areRealTime = false;
}

}  // namespace
