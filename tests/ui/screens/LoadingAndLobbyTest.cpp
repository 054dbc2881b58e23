#include "app/tables/common/CommonAppImageTBL.h"
#include "app/tables/common/CommonMainBannerTBL.h"
#include "engine/services/Platform.h"
#include "menu/lobby/LobbyBaseFrameUI.h"
#include "platform/publisher/VaspManager.h"
#include "shell/AppMaster.h"
#include "tests/support/FakeScenes.h"
#include "tests/support/GameTest.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/LoadingGuideUI.h"
#include "ui/screens/LoadingImageUI.h"
#include "ui/screens/MainUI.h"

namespace {

using LoadingTest = GameTest;

TEST_F(LoadingTest, TheLoadingScreenShowsProgressAndStaysUntilItIsClosed) {
  LoadingImageUI::Doing(0.5f);
  LoadingImageUI::Close();
  LoadingImageUI::Open();
  EXPECT_EQ(driver.TextOf("labelPercent"), "0%");
  EXPECT_NE(driver.TextOf("labelTip"), "");
  LoadingImageUI::Doing(0.649f);
  EXPECT_EQ(driver.TextOf("labelPercent"), "64%");
  SavePictures("loading");

  AppMaster::OnBack();
  MainUI::CleanUIs();
  EXPECT_TRUE(driver.IsShown("labelPercent"));
  LoadingImageUI::Close();
  EXPECT_FALSE(driver.Find("labelPercent"));
}

TEST_F(LoadingTest, TheGuideTurnsByItselfAndWrapsAround) {
  CommonAppImageTBL::Inst().Initialize();
  auto guide = Show(R"(<Object><Use template="Common/LoadingGuideUI"/></Object>)")->GetInChildren<LoadingGuideUI>();
  ASSERT_EQ(guide->pageCount(), 3);
  driver.Wait(4.8f);
  EXPECT_EQ(guide->index(), 0);
  driver.Wait(1.5f);
  EXPECT_EQ(guide->index(), 1);
  EXPECT_NEAR(driver.RectOf("grid/1").min.x, -260, 1);
  SavePictures("guide");

  std::vector<int> pages;
  for (const char* button : {"Btn_Next", "Btn_Next", "Btn_Prev"}) {
    driver.Tap(button);
    pages.push_back(guide->index());
  }
  EXPECT_THAT(pages, testing::ElementsAre(2, 0, 2));
  EXPECT_TRUE(driver.WaitUntil([&] { return guide->index() == 0; }, 7));
}

using LobbyFrameTest = GameTest;

TEST_F(LobbyFrameTest, ABannerLeadsToItsScene) {
  FakeScenes scenes{SceneType::SeasonScene};
  auto frame = Show("<LobbyBaseFrameUI/>")->Get<LobbyBaseFrameUI>();
  frame->SetTitleString("Season");
  driver.Frames();
  SavePictures("lobby");
  Ref<LobbyBaseFrameUI> copy = Instantiate(frame);
  EXPECT_EQ(copy->object().childCount(), 1);
  Destroy(copy->object());

  driver.Tap("bannerUI/0");
  EXPECT_EQ(AppScene::sceneType(), SceneType::SeasonScene);
}

TEST_F(LobbyFrameTest, ABannerWithoutASceneOpensItsWebPageExceptDuringMaintenance) {
  CommonMainBannerData banner{.linkURL = "https://example.org/news"};
  Platform::Inst().lastOpenedUrl.clear();
  VaspManager::SetEmergency(true);
  LobbyBaseFrameRC::OnClickBanner(&banner);
  EXPECT_TRUE(MessageUI::main->isActive());
  EXPECT_EQ(Platform::Inst().lastOpenedUrl, "");

  VaspManager::SetEmergency(false);
  LobbyBaseFrameRC::OnClickBanner(&banner);
  EXPECT_EQ(Platform::Inst().lastOpenedUrl, banner.linkURL);
}

}  // namespace
