/*
 * Drives the match scene frame by frame as a user would, with taps, the back key, lost focus and
 * message boxes. The tests load the scene, wait on the state of the global gameMgr, act, and then
 * look at scene, state and time scale. The match data and the test module are global as well, so
 * the fixture resets them when a test ends.
 */
#include "app/frame/AppScene.h"
#include "match/core/GameData.h"
#include "match/core/GameResult.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/TeamManager.h"
#include "modes/play/GameLoadScene.h"
#include "shell/AppMaster.h"
#include "tests/support/GameTest.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"
#include "tests/support/match/ScoreBook.h"
#include "ui/boxes/MessageBoxUI.h"

using namespace Match;
using Instance::gameMgr;

namespace {

class GamePlaySceneTest : public GameTest {
 protected:
  GamePlaySceneTest() { Random::Seed(1); }
  ~GamePlaySceneTest() override {
    // The world is cleared first and the log checked last, so that errors raised while the scene
    // is torn down count as well.
    World::Inst().Clear();
    GameData::matchDataMgr = nullptr;
    GameLoadScene::testModule = PlayModuleType::Single;
    EXPECT_THAT(log.errors, testing::IsEmpty());
  }

  void Enter() {
    // A failed ASSERT leaves only this helper, not the test that called it.
    AppScene::ForceLoad(SceneType::GamePlayScene);
    ASSERT_TRUE(driver.WaitUntil([] { return gameMgr && gameMgr->GetGameState() != StateType::None; }));
  }
  bool Reach(StateType state, float seconds = 120) {
    return driver.WaitUntil([&] { return gameMgr->GetGameState() == state; }, seconds);
  }
  static bool isInMatch() { return World::Inst().sceneName() == "GamePlayScene"; }

  Log::Capture log;
};

TEST_F(GamePlaySceneTest, TapsSkipTheOpeningOfAMatchWhichThenWaitsForTheUser) {
  Enter();
  driver.TapAt({0, 0});
  driver.Frames(3);
  EXPECT_EQ(gameMgr->GetGameState(), StateType::MatchInfo) << "not in the first second";
  for (StateType next : {StateType::AttackLineupInfo, StateType::DefenseLineupInfo, StateType::PitcherAdmission,
                         StateType::BatterAdmission, StateType::PlayerStatusView}) {
    // Taps are ignored during the first second, hence 1.1. The second tap follows three frames
    // after the first and must not skip a further state.
    driver.Wait(1.1f);
    driver.TapAt({0, 0});
    driver.Frames(3);
    driver.TapAt({0, 0});
    driver.Frames(3);
    EXPECT_EQ(gameMgr->GetGameState(), next);
  }
  // This wait is meant to time out: without a tap the match must not go on to the pitch.
  EXPECT_FALSE(Reach(StateType::PitchAndSteal, 20));
  EXPECT_TRUE(gameMgr->attackTeam->isControl() && gameMgr->defenseTeam->isAI());
}

TEST_F(GamePlaySceneTest, TheBackKeyAndLostFocusPauseAWatchedInningAtAnyMoment) {
  Ptr<DataManager> setUp = GameData::matchDataMgr = LeagueGame::Scheduled(1);
  setUp->setInfo.gameInning = 1;
  setUp->setInfo.gameMaxInning = kRegulationInnings;
  setUp->teamMgr->awayTeam()->bPlay = true;
  Enter();
  ScoreBook book;
  std::set<StateType> paused;
  // Relies on the order of StateType, where the end of the game and what follows it compare
  // greater.
  for (int frame = 0; gameMgr->GetGameState() < StateType::GameEnd; ++frame) {
    ASSERT_LT(frame, 60'000) << PlayedGame::Describe();
    driver.Frames();
    book.Watch();
    StateType state = gameMgr->GetGameState();
    // Pauses when a state is met for the first time, and otherwise on multiples of 397. As 397 is
    // odd, its multiples alternate between odd and even, so both ways of pausing below get their
    // turn.
    if (!paused.insert(state).second && frame % 397 != 0) continue;

    frame % 2 ? void(AppMaster::OnBack()) : World::Inst().Focus(false);
    driver.Frames();
    book.Watch();
    // The frame driven at the top of the loop may already have ended the game, and then no pause
    // is demanded.
    ASSERT_TRUE(gameMgr->isGameStop() || state >= StateType::GameEnd) << NameOf(state);
    if (!gameMgr->isGameStop()) continue;
    std::string moment = PlayedGame::Describe();
    // A tap and five frames must not move a stopped match.
    driver.TapAt({0, 230});
    driver.Frames(5);
    ASSERT_EQ(PlayedGame::Describe(), moment);
    World::Inst().Focus(true);
    AppMaster::OnBack();
    ASSERT_FALSE(gameMgr->isGameStop()) << NameOf(state);
    ASSERT_GT(Time::scale, 0);
  }
  EXPECT_THAT(book.faults, testing::IsEmpty());
  ASSERT_TRUE(driver.WaitUntil([&] { return driver.Sees("Game result"); }, 30));
  AppMaster::OnBack();
  EXPECT_TRUE(driver.WaitUntil([] { return !isInMatch(); }, 30));
  EXPECT_TRUE(setUp->gameResult->isValid());
}

TEST_F(GamePlaySceneTest, CanBeLeftInTheMiddleOfAPlayAndWhileItLoads) {
  GameLoadScene::testModule = PlayModuleType::SingleView;
  for (StateType moment : {StateType::Throw, StateType::Control}) {
    Enter();
    ASSERT_TRUE(Reach(moment, 600));
    gameMgr->gameInterface.OnTime(true, /*bSoundStop*/ true);
    gameMgr->gameInterface.OnGameExit(GameMode::Editor, gameMgr->curModuleType());
    // Cancelling keeps the match. Only the second request, confirmed, leaves it, and the time
    // scale must then be back at 1 although the match was stopped.
    MessageBoxUI::main->OnCancel();
    driver.Wait(1);
    ASSERT_TRUE(isInMatch());
    gameMgr->gameInterface.OnGameExit(GameMode::Editor, gameMgr->curModuleType());
    MessageBoxUI::main->OnOk();
    driver.Frames(3);
    EXPECT_FALSE(isInMatch() || gameMgr);
    EXPECT_EQ(Time::scale, 1);
  }
  AppScene::ForceLoad(SceneType::GamePlayScene);
  // Four frames leave the loading unfinished. The scene is then abandoned while paused, and no
  // match may come out of it afterwards.
  driver.Frames(4);
  ASSERT_TRUE(Instance::isLoading());
  AppMaster::OnBack();
  World::Inst().Pause(true);
  AppScene::ForceLoad(SceneType::BreakScene);
  driver.Frames(20);
  EXPECT_FALSE(gameMgr);
}

TEST_F(GamePlaySceneTest, AMatchThatCannotStartSaysSoAndLeadsBack) {
  for (bool lacksTeam : {true, false}) {
    Log::Capture refusal;
    Ptr<DataManager> setUp = GameData::matchDataMgr = LeagueGame::Scheduled(1);
    // Both arms of the conditional must be void, hence the cast around the assignment.
    lacksTeam ? setUp->teamMgr->gameTeams.pop_back() : void(setUp->moduleType = PlayModuleType::Max);
    AppScene::ForceLoad(SceneType::GamePlayScene);
    ASSERT_TRUE(driver.WaitUntil([&] { return driver.Sees("cannot start"); }));
    EXPECT_FALSE(gameMgr);
    MessageBoxUI::main->OnOk();
    driver.Frames(3);
    EXPECT_FALSE(isInMatch());
  }
}

}  // namespace
