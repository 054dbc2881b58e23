#include "app/frame/AppScene.h"
#include "app/frame/GameSetting.h"
#include "engine/ui/Label.h"
#include "league/GameGlobal.h"
#include "match/actors/PlayerManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/physics/BallManager.h"
#include "match/presentation/controls/batting/MatchBatterPointUI.h"
#include "menu/tutorial/TutorialManager.h"
#include "menu/tutorial/tables/TutorialMatchTables.h"
#include "platform/fakes/Fakes.h"
#include "standin/tutorial/Tutorials.h"
#include "tests/support/Road.h"
#include "tests/support/Tables.h"
#include "user/items/ItemManager.h"

namespace {

using Match::StateType;

class Tutorial : public Road {
 protected:
  void Begin(TutorialKind kind) {
    SignIn();
    tutorials.Start(kind);
  }

  void TapThrough(const std::function<void(int)>& whenNoBoxIsShown = [](int) {}) {
    TutorialKind kind = tutorials.CurrentTutorial;
    for (double deadline = Time::real + 220; tutorials.IsTutorial(); Frames()) {
      UntilAnswered();
      if (!tutorials.IsTutorial()) break;
      int step = tutorials.CurrentTutorialSubIndex;
      ASSERT_LT(Time::real, deadline) << "Step " << step << " does not end.";
      if (driver.IsShown("TutorialUI(Clone)/item") && seen.insert(step).second && std::getenv("PICTURES")) {
        driver.Wait(0.6f);
        SavePictures(Format("Tutorial{0}{1:D2}", kind, step));
      }
      if (isHasty) StepInBeforeReading();
      driver.IsShown("mark_Tap") ? driver.Tap("button_Whole") : whenNoBoxIsShown(step);
    }
    UntilScene(SceneType::MainMenuScene);
    EXPECT_THAT(peers.user.Of<StandIn::Tutorials>().completed, testing::Contains(ToInt(kind)));
    for (const auto& [id, item] : peers.user.items)
      EXPECT_EQ(ItemManager::Inst().GetItemByUniqueID(id)->nStackCount, item.count);
    EXPECT_THAT(log.errors, testing::IsEmpty());
  }

  void StepInBeforeReading() {
    constexpr int kSafeAtSecond = 19;
    Match::GameManager& match = *Match::Instance::gameMgr;
    if (tutorials.CurrentTutorialSubIndex == kSafeAtSecond && driver.IsShown("mark_Tap")) {
      EXPECT_TRUE(match.playerMgr.GetPlayer(E_PLAYER_POSITION::ePP_RUNNER_2B));
    }
    if (match.GetGameState() != StateType::PlayerStatusView) return;
    match.SetGameState(StateType::PitchAndSteal);
    Frames(5);
  }

  void PlayTheMatch(bool swings) {
    std::pair<int, int> score;
    TapThrough([&](int step) {
      if (!Match::Instance::gameMgr || Match::Instance::isLoading()) return;
      Match::GameManager& match = *Match::Instance::gameMgr;
      score = {match.gameInfo.awayScore(), match.gameInfo.homeScore()};
      if (driver.IsShown("TutorialUI(Clone)/item")) return FollowTheHint(step);
      if (match.GetGameState() == StateType::PlayerStatusView) driver.TapKey("Space");
      if (!swings || match.GetGameState() != StateType::Throw) return;
      float ahead = match.ballMgr.pitchRatio + GameGlobal::hitMotionTime / match.gameInfo.pitch.ballSpeed;
      if (match.ballMgr.splineBall.FindPosition(ahead).z < 1) driver.TapKey("Space");
    });
    EXPECT_EQ(score, std::pair(2, 4));
  }

  void FollowTheHint(int step) {
    constexpr int kChoosePitch = 3, kAimTheBat = 15;
    constexpr Vec2 kThumb{-250, -120};
    if (step != kChoosePitch && step != kAimTheBat) {
      driver.HoldKey("Space");
      driver.Wait(0.5f);
      return driver.ReleaseKey("Space");
    }
    Vec2 thumb = kThumb;
    driver.PressAt(thumb);
    for (int i = 0; i < 60 && tutorials.CurrentTutorialSubIndex == step; ++i) {
      driver.MoveTo(thumb += step == kAimTheBat ? WayToTheBall() : Vec2(0, 1));
    }
    driver.Release();
  }

  Vec2 WayToTheBall() {
    Vec2 way = Match::Instance::gameMgr->ballMgr.splineZeroPos - driver.Get<MatchBatterPointUI>("BatterPointUI")->aim();
    return 2.f * glm::sign(way);
  }

  TutorialManager& tutorials = TutorialManager::Inst();
  std::set<int> seen;
  /// True if the user skips the view of batter and pitcher at once, before reading what the coach says.
  bool isHasty = false;
  Log::Capture log;
};

TEST_F(Tutorial, TheMatchIsWonByAUserWhoSwings) {
  Fakes::Install();
  Begin(TutorialKind::InGame);
  PlayTheMatch(true);
  EXPECT_EQ(std::ranges::count(log.lines, "Analytics event: Tutorial_Complete"), 1);
  EXPECT_FALSE(seen.contains(22));
  EXPECT_TRUE(GameSetting::IsPlayOptionAutoTracking);
  EXPECT_FALSE(GameSetting::IsPlayOptionCatcherLead);
}

TEST_F(Tutorial, TheMatchIsWonForAUserWhoNeverSwings) {
  isHasty = true;
  peers.user.CreateTeam("Watchers", 6, 1);
  Begin(TutorialKind::InGame);
  PlayTheMatch(false);
  EXPECT_EQ(seen.size(), 29);
}

TEST_F(Tutorial, TheRosterAndEnchantingAreShownWithoutTheUsersCards) {
  Begin(TutorialKind::Roaster);
  TapThrough();
  EXPECT_EQ(driver.Get<Label>("Toast/Message")->text(), "Tutorial reward: Condition Drink x3");
  seen.clear();
  tutorials.Start(TutorialKind::Enchant);
  TapThrough();
  EXPECT_EQ(tutorials.CompleteCount, 2);
}

TEST_F(Tutorial, LeavingEarlyRestoresTheOptions) {
  Begin(TutorialKind::InGame);
  Until([&] { return driver.IsShown("mark_Tap"); });
  EXPECT_FALSE(GameSetting::IsPlayOptionAutoTracking);
  driver.Back();
  AnswerBox();
  UntilScene(SceneType::MainMenuScene);
  EXPECT_TRUE(GameSetting::IsPlayOptionAutoTracking);
  EXPECT_EQ(tutorials.CompleteCount, 0);
}

TEST_F(Tutorial, WithoutTableRowsItDoesNotBegin) {
  SignIn();
  TableText rows(TutorialInGameTBL::Inst(), "");
  tutorials.Start(TutorialKind::InGame);
  EXPECT_FALSE(tutorials.IsTutorial());
}

}  // namespace
