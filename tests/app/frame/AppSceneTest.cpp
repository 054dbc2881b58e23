#include "app/frame/AppScene.h"
#include "engine/services/Platform.h"
#include "shell/AppMaster.h"
#include "tests/support/FakeScenes.h"
#include "tests/support/GameTest.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/LoadingImageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/WaitingUI.h"

namespace {

using enum SceneType;
using testing::ElementsAre;

class AppSceneTest : public GameTest {
 protected:
  void Go(SceneType type, int subType = 0) {
    AppScene::Load(type, subType);
    driver.Frames(2);
  }
  std::string Place() const { return Format("{0}/{1}", World::Inst().sceneName(), AppScene::Inst().subSceneType); }
  std::vector<std::string> WayBack() {
    std::vector<std::string> places;
    while (AppScene::Inst().stackCount() > 0) {
      AppScene::Back();
      driver.Frames(2);
      places.push_back(Place());
    }
    return places;
  }

  FakeScenes scenes{LogoScene,    MainMenuScene, TeamManageScene, MissionScene, OptionScene,
                    MailBoxScene, VersusScene,   GamePlayScene,   ClubScene};
};

TEST_F(AppSceneTest, BackRestoresTheSubSceneThatWasLeft) {
  Go(MainMenuScene);
  Go(TeamManageScene, 1);
  AppScene::Change(3);
  Go(GamePlayScene);
  EXPECT_THAT(WayBack(), ElementsAre("TeamManageScene/3", "MainMenuScene/0"));
}

TEST_F(AppSceneTest, TheWayBackSkipsRepeatsAndOptionsAndEndsAtARoot) {
  for (SceneType type : {MainMenuScene, TeamManageScene, MissionScene, OptionScene, TeamManageScene}) Go(type);
  EXPECT_THAT(WayBack(), ElementsAre("MissionScene/0", "MainMenuScene/0"));
  for (SceneType type : {TeamManageScene, MissionScene, MainMenuScene}) Go(type);
  EXPECT_THAT(WayBack(), ElementsAre());
}

TEST_F(AppSceneTest, OnlyForceLoadReloadsTheCurrentScene) {
  Go(MainMenuScene);
  int changes = 0;
  AppScene::OnChangeScene([&](SceneType, int) { ++changes; });
  Ref<FakeScene> host = FakeScene::Current();
  Go(MainMenuScene);
  Go(None);
  EXPECT_TRUE(host);
  AppScene::ForceLoad(MainMenuScene);
  driver.Frames(2);
  EXPECT_FALSE(host);
  EXPECT_EQ(changes, 1);
}

TEST_F(AppSceneTest, AMoveDuringALoadIsIgnored) {
  AppScene::Load(MainMenuScene);
  AppScene::ForceLoad(GamePlayScene);
  driver.Frames(2);
  EXPECT_EQ(Place(), "MainMenuScene/0");
  EXPECT_FALSE(LoadingImageUI::main);
}

TEST_F(AppSceneTest, OnlyTheLoginReplacesASceneThatIsLoading) {
  FakeScenes login{LoginScene};
  AppScene::Load(MainMenuScene);
  AppScene::ForceLoad(LoginScene);
  driver.Frames(2);
  EXPECT_EQ(Place(), "LoginScene/0");
}

TEST_F(AppSceneTest, ASceneLoadsUnderTheWaitingSignAndAMatchUnderALoadingPicture) {
  Time::scale = 0;
  AppScene::Load(MainMenuScene);
  EXPECT_TRUE(WaitingUI::main->isActive());
  driver.Frames(2);
  EXPECT_FALSE(WaitingUI::main->isActive());
  EXPECT_EQ(Time::scale, 1);

  AppScene::Load(GamePlayScene);
  EXPECT_FALSE(WaitingUI::main->isActive());
  EXPECT_TRUE(LoadingImageUI::main);
}

TEST_F(AppSceneTest, ASceneThatDoesNotExistLeavesEverythingAsItWas) {
  Go(MainMenuScene);
  Go(FriendShipMatchScene, 2);
  EXPECT_EQ(AppScene::sceneType(), MainMenuScene);
  EXPECT_EQ(AppScene::Inst().stackCount(), 0);
  EXPECT_FALSE(WaitingUI::main->isActive());
}

TEST_F(AppSceneTest, LinksLeadToTheirPlaces) {
  const std::tuple<int, int, const char*> cases[] = {{520, 0, "VersusScene/2"},      {200, 5, "TeamManageScene/5"},
                                                     {200, 7, "TeamManageScene/10"}, {300, 4, "MissionScene/5"},
                                                     {120, 2, "MailBoxScene/2"},     {1000, 1, "ClubScene/1"}};
  for (auto [first, second, place] : cases) {
    AppMove::Action(first, second);
    driver.Frames(2);
    EXPECT_EQ(Place(), place);
  }
  Log::Capture log;
  for (auto [first, second] : {std::pair{200, 6}, {-1, 0}, {100, 65536}}) AppMove::Action(first, second);
  driver.Frames(2);
  EXPECT_EQ(Place(), "ClubScene/1");
  EXPECT_EQ(Count(log.errors), 3);

  EXPECT_TRUE(AppMove::IsEqualScene(200, 10, TeamManageScene, 13));
  EXPECT_FALSE(AppMove::IsEqualScene(200, 10, TeamManageScene, 10));
  EXPECT_FALSE(AppMove::IsEqualScene(800, 0, None, 0));
}

TEST_F(AppSceneTest, ASceneThatCannotFollowALinkWithinItIsReloaded) {
  Go(TeamManageScene);
  Ref<FakeScene> host = FakeScene::Current();
  host->accepts = true;
  AppMove::Action(200, 2);
  driver.Frames(2);
  ASSERT_TRUE(host);
  EXPECT_THAT(host->moves, ElementsAre(2));

  host->accepts = false;
  AppMove::Action(200, 3);
  driver.Frames(2);
  EXPECT_FALSE(host);
  EXPECT_EQ(Place(), "TeamManageScene/3");
}

TEST_F(AppSceneTest, TheBackKeyGoesToPopupsThenToTheSceneThenBack) {
  AppMaster::appMgr();
  Go(MainMenuScene);
  Go(TeamManageScene);
  FakeScene& host = FakeScene::Current();
  host.accepts = true;
  auto pressAfter = [&](float seconds) {
    driver.Wait(seconds);
    driver.Back();
  };

  MessageBoxUI::Open({.msg = "Hello"});
  pressAfter(1);
  EXPECT_FALSE(MessageBoxUI::main->isActive());
  EXPECT_EQ(host.backs, 0);
  pressAfter(0.3f);
  EXPECT_EQ(host.backs, 0) << "too soon after the last press";
  pressAfter(0.3f);
  EXPECT_EQ(host.backs, 1);
  EXPECT_EQ(AppScene::sceneType(), TeamManageScene);

  host.accepts = false;
  pressAfter(1);
  EXPECT_EQ(AppScene::sceneType(), MainMenuScene);
}

TEST_F(AppSceneTest, AnswersDecideWhetherToQuitOrRestart) {
  auto quits = [](void (*handler)(MsgID), MsgID answer) {
    handler(answer);
    return std::exchange(Platform::Inst().quitRequested, false);
  };
  EXPECT_TRUE(quits(AppMaster::OnForceQuit, MsgID::Ok));
  EXPECT_FALSE(quits(AppMaster::OnForceQuit, MsgID::Cancel));
  EXPECT_FALSE(quits(AppMaster::OnUpdateVersion, MsgID::Ok));
  EXPECT_TRUE(quits(AppMaster::OnUpdateVersion, MsgID::Cancel));
  AppMaster::OnForceRestart(MsgID::Cancel);
  EXPECT_EQ(AppScene::sceneType(), None);
  AppMaster::OnForceRestart(MsgID::Ok);
  EXPECT_EQ(AppScene::sceneType(), LogoScene);
}

}  // namespace
