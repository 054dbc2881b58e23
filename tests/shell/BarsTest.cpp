/*
 * Checks the top and bottom bars of the main screens through what a user sees and taps. The
 * fixture fills the shared user with known amounts, and its Go loads a scene and switches both
 * bars on. The tests then tap widgets by name and read texts, scenes or sent messages back.
 * Because the bars, the user and the managers are singletons, state set in one step stays until
 * something resets it, and several tests depend on that.
 */
#include "economy/events/BannerData.h"
#include "economy/items/boxes/MessageItemBoxUI.h"
#include "economy/shop/GoodsManager.h"
#include "engine/ui/Panel.h"
#include "engine/ui/TouchArea.h"
#include "menu/home/MainShopNoticeUI.h"
#include "modes/versus/VersusManager.h"
#include "shell/AppData.h"
#include "shell/bars/MainBottomBar.h"
#include "shell/bars/QuickMenuBlockTBL.h"
#include "social/club/ClubNoticeManager.h"
#include "social/ticker/BroadCastManager.h"
#include "social/ticker/MissionNoticeManager.h"
#include "tests/support/FakeScenes.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "tests/support/Wire.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "user/UserBase.h"
#include "user/notices/NoticeUtility.h"

namespace {

using enum SceneType;
using testing::ElementsAre;

class BarsTest : public GameTest {
 protected:
  // The notice marks are set up before the first Go activates the bars. The main menu is loaded
  // before TeamManageScene, because the tests expect the back button to lead there.
  BarsTest() {
    NoticeMarkManager::Inst().InitNoticeMarkManager();
    // The brackets have to reach the screen as typed; the first test looks for the whole name.
    user.TeamName = "Harbor [Nine]";
    user.SetTeamNo(1);
    // The four amounts all differ, so finding one of them on the screen cannot be mistaken for
    // finding another.
    user.Point_Change(12'345'678);
    user.Cash_Change(4200);
    user.Mileage_Change(860);
    user.TrainingPoint_Change(1250);
    Go(MainMenuScene);
    Go(TeamManageScene);
  }
  // These objects outlive the fixture, so the marks, the versus state and the user are reset here
  // for the next test.
  ~BarsTest() override {
    NoticeMarkManager::Inst().Destroy();
    VersusManager::Inst().Destroy();
    user.Initialize();
  }

  // Loads the scene, gives it two frames, and then activates both bars with default settings. A
  // test that needs another type, depth or handler calls Active again afterwards.
  void Go(SceneType type, int subType = 0) {
    AppScene::ForceLoad(type, subType);
    driver.Frames(2);
    // Depth -1 keeps the picture behind the bars; the top bar has depth 100 unless told otherwise.
    Show(R"(<Panel depth="-1"><Picture style="backdrop" texture="Texture/Background/BG_002"/></Panel>)");
    MainTopUI::Active(true, "Team", "Player cards");
    MainBottomUI::Active();
    driver.Frames();
  }
  /// Runs frames and updates the managers, as the application does.
  bool RunUntil(const std::function<bool()>& done) {
    // The comma runs the update before each check and returns the value of done. If the limit runs
    // out first, the result is false, so callers must test it.
    return driver.WaitUntil([&] { return AppData::Update(), done(); }, 30);
  }
  int DepthOf(const char* name) { return driver.Get<Panel>(name)->depth(); }

  // Lists each scene that the tests load. As a member it is built before the constructor's body,
  // which already calls Go.
  FakeScenes scenes{MainMenuScene, TeamManageScene, MailBoxScene, MissionScene, VersusScene};
  UserBase& user = UserBase::Inst();
};

TEST_F(BarsTest, ShowTheUsersMoneyTeamAndMail) {
  Manage::Utility::CheckNoticeMark_Mail(1);
  driver.Wait(1.1f);
  for (const char* text : {"12,345,678", "4,200", "860", "1,250", "Player cards", "Harbor [Nine]"}) {
    EXPECT_TRUE(driver.Sees(text)) << text;
  }
  EXPECT_TRUE(driver.IsShown("MailBadge"));
  SavePictures("bars");

  // Cash_Add changes the user's balance, and the bar is then told to read it again: 4200 - 200 =
  // 4,000.
  user.Cash_Add(-200);
  MainTopUI::RefreshMyMoney();
  driver.Wait(1.1f);
  EXPECT_EQ(driver.TextOf("Cash"), "4,000");
}

// The bars have already been shown with the first set of marks when that set is destroyed. The
// badge can appear only if the bar follows the new set after the next Go.
TEST_F(BarsTest, TheMarkOfTheMailStillWorksAfterASecondLogin) {
  NoticeMarkManager::Inst().Destroy();
  NoticeMarkManager::Inst().InitNoticeMarkManager();
  Go(TeamManageScene);
  Manage::Utility::CheckNoticeMark_Mail(1);
  EXPECT_TRUE(driver.IsShown("MailBadge"));
}

TEST_F(BarsTest, TheTopBarShowsWhatFitsTheScene) {
  // The expected names must be in the same order as in the list below, since the two vectors are
  // compared element by element.
  const std::tuple<SceneType, int, std::vector<std::string>> cases[] = {
      {TeamManageScene, 15, {"go_PotentialItem", "go_MailBox", "button_Guide"}},
      {TeamManageScene, 16, {"go_StatTransferItem", "go_MailBox", "button_Guide"}},
      {MissionScene, 15, {"go_TPGroup", "go_MailBox"}},
      {MailBoxScene, 0, {"go_TPGroup", "button_Guide"}},
      {MainMenuScene, 0, {"go_TPGroup", "go_MailBox"}}};
  for (const auto& [scene, subScene, expected] : cases) {
    Go(scene, subScene);
    // Starts with all six names and erases the hidden ones. For MailBoxScene four go, which leaves
    // go_TPGroup and button_Guide. No case expects go_RecruitTicket, so it fails the test wherever
    // it shows.
    std::vector<std::string> shown{"go_RecruitTicket", "go_PotentialItem", "go_StatTransferItem",
                                   "go_TPGroup",       "go_MailBox",       "button_Guide"};
    std::erase_if(shown, [&](const std::string& name) { return !driver.IsShown(name); });
    EXPECT_EQ(shown, expected) << NameOf(scene) << subScene;
  }
}

TEST_F(BarsTest, TheBackButtonCallsTheScreensOwnHandlerFirst) {
  int backs = 0;
  MainTopUI::Active(true, "", "Cards", [&] { ++backs; }, 300);
  EXPECT_EQ(DepthOf("MainTopUI(Clone)"), 300);
  MainTopUI::SetBtnLock(true);
  // While locked, the top bar ignores taps without opening a message. The handler must not run
  // either: the count of 1 below comes from the single tap after unlocking.
  for (const char* button : {"Btn_Back", "go_MailBox", "Cash"}) driver.Tap(button);
  EXPECT_FALSE(MessageUI::main->isActive());
  MainTopUI::SetBtnLock(false);
  driver.Tap("Btn_Back");
  EXPECT_EQ(backs, 1);
  EXPECT_EQ(AppScene::sceneType(), TeamManageScene);

  // Activating the bar without arguments drops the handler and the depth of 300. The same button
  // now leaves the scene.
  MainTopUI::Active(true);
  EXPECT_EQ(DepthOf("MainTopUI(Clone)"), 100);
  driver.Tap("Btn_Back");
  EXPECT_EQ(AppScene::sceneType(), MainMenuScene);
}

TEST_F(BarsTest, OnTheMainMenuOneButtonReplacesHomeAndQuickMenu) {
  int clicks = 0;
  // The type alone selects this layout, as the scene is still TeamManageScene from the
  // constructor.
  MainBottomUI::Active(MainBottomUI::Type::Main, [&] { ++clicks; });
  for (const char* name : {"goTeamInfo", "btn_Home", "button_QuickMenu"}) EXPECT_FALSE(driver.IsShown(name)) << name;
  driver.Tap("btn_Left");
  EXPECT_EQ(clicks, 1);
}

// Unlike the top bar, the locked bottom bar answers a tap on the home button with a message. The
// same tap after unlocking shows that the lock alone kept the user here.
TEST_F(BarsTest, ALockedBottomBarKeepsTheUserOnTheScreen) {
  MainBottomUI::SetBtnLock(true);
  EXPECT_FALSE(driver.IsShown("button_QuickMenu"));
  driver.Tap("btn_Home");
  EXPECT_TRUE(MessageUI::main->isActive());
  EXPECT_EQ(AppScene::sceneType(), TeamManageScene);

  driver.Wait(1.2f);
  MainBottomUI::SetBtnLock(false);
  driver.Tap("btn_Home");
  EXPECT_EQ(AppScene::sceneType(), MainMenuScene);
}

TEST_F(BarsTest, TheQuickMenuOpensClosesAndFollowsALink) {
  driver.Tap("button_QuickMenu");
  driver.Wait(0.5f);
  EXPECT_EQ(driver.TextOf("Quick_Mission"), "Missions");
  SavePictures("quick");
  driver.Tap("button_QuickMenu");
  EXPECT_FALSE(driver.IsShown("group_QuickMenu"));

  // The second tap closed the menu, so it is opened again before the link is followed. Following
  // the link must also close it.
  driver.Tap("button_QuickMenu");
  driver.Wait(0.5f);
  driver.Tap("Quick_Mission");
  EXPECT_EQ(AppScene::sceneType(), MissionScene);
  EXPECT_FALSE(driver.IsShown("group_QuickMenu"));
}

TEST_F(BarsTest, TheBackKeyClosesABoxBeforeTheQuickMenuUnderIt) {
  driver.Tap("button_QuickMenu");
  driver.Wait(0.5f);
  MainUI::ActiveUI<MessageItemBoxUI>(UI::MessageItemBox, "BoxUI/MessageItemBox");
  // One call may close only the topmost thing, so the quick menu has to stay open under the box.
  MainUI::Shuts();
  EXPECT_FALSE(MainUI::IsActiveUI(UI::MessageItemBox));
  EXPECT_TRUE(driver.IsShown("group_QuickMenu"));
}

TEST_F(BarsTest, TheBackKeyClosesTheQuickMenuBeforeAListUnderIt) {
  // Stands in for a list that the back key can close. Its handler sets a flag, which shows which
  // press reached it.
  Show(R"(<Panel depth="0"><TouchArea name="OpenList" component="BackKeyClick"/></Panel>)");
  bool isListClosed = false;
  driver.Get<TouchArea>("OpenList")->onClick.Add([&] { isListClosed = true; });
  driver.Tap("button_QuickMenu");
  driver.Wait(0.5f);
  driver.Back();
  EXPECT_FALSE(driver.IsShown("group_QuickMenu"));
  EXPECT_FALSE(isListClosed);
  driver.Back();
  EXPECT_TRUE(isListClosed);
}

TEST_F(BarsTest, TheQuickMenuButtonIsHiddenWhereTheTableBlocksIt) {
  // With this row in the table, sub-scene 3 hides the button. Sub-scene 4 then has to bring it
  // back.
  TableText blocked(QuickMenuBlockTBL::Inst(), "11,3");
  AppScene::Change(3);
  EXPECT_FALSE(driver.IsShown("button_QuickMenu"));
  AppScene::Change(4);
  EXPECT_TRUE(driver.IsShown("button_QuickMenu"));
}

TEST_F(BarsTest, TheGuidesButtonShowsWhereThereIsAGuide) {
  // The sub-scene without a guide comes between two that have one, so the button must both
  // disappear and return.
  for (auto [subScene, hasGuide] : {std::pair{4, true}, {9, false}, {5, true}}) {
    AppScene::Change(subScene);
    EXPECT_EQ(driver.IsShown("Btn_Guide"), hasGuide) << subScene;
  }
}

TEST_F(BarsTest, TickersShowOneTextAfterAnother) {
  std::string first = "Riverside Owls have signed a legend card. Congratulations from the whole league!";
  BroadCastManager::Inst().AddBroadCast(first, false);
  BroadCastManager::Inst().AddBroadCast("Second", false);
  ASSERT_TRUE(RunUntil([&] { return driver.Sees(first); }));
  // Taken when the first text appears. The second may follow only after more than 8 seconds, so
  // the long text has time to pass.
  double start = Time::real;
  ASSERT_TRUE(RunUntil([&] { return driver.Sees("Second"); }));
  EXPECT_GT(Time::real - start, 8) << "a long text is not cut short";

  ClubNoticeManager::Inst().Add("Mina has joined the club.");
  ASSERT_TRUE(RunUntil([&] { return driver.Sees("Mina has joined the club."); }));
  // Added notices are held back as a batch until SetIsActiveNotice(true) releases them, so nothing
  // may show after the two frames below.
  MissionNoticeManager::Inst().Add(0, {"Win two games"});
  MissionNoticeManager::Inst().Add(1, {"Hit ten home runs"});
  driver.Frames(2);
  EXPECT_FALSE(driver.IsShown("missionNotice")) << "the batch is not closed yet";
  MissionNoticeManager::Inst().SetIsActiveNotice(true);
  MainBottomUI::OnActiveFriendButton(true);
  driver.Wait(1);
  EXPECT_TRUE(driver.Sees("Hit ten home runs"));
  SavePictures("tickers");
  // Both tickers have to hide by themselves once their texts have been shown.
  EXPECT_TRUE(RunUntil([&] { return !driver.IsShown("missionNotice") && !driver.IsShown("Ticker"); }));
}

TEST_F(BarsTest, TheSaleBannerShowsOnlyDuringTheSaleAndWithTheBar) {
  // The timer of this sale has not been started. Find is used instead of IsShown to check that the
  // banner does not even exist.
  auto sale = MakePtr<BannerSpacialData>();
  MainBottomUI::ApplySpacialShop(sale);
  EXPECT_FALSE(driver.Find("group_SpacialShop"));

  sale->titleName = "30";
  sale->expireTimer.Active(5);
  // The sale is running from here on, but the bar is off, so the banner must stay hidden.
  MainBottomUI::InActive();
  MainBottomUI::ApplySpacialShop(sale);
  EXPECT_FALSE(driver.IsShown("group_SpacialShop"));
  MainTopUI::Active(false);
  // Go is not used here, because it would switch the top bar on and activate the bottom bar
  // without Type::Main. The sale applied earlier must appear without being applied again.
  AppScene::ForceLoad(MainMenuScene);
  driver.Frames(2);
  MainBottomUI::Active(MainBottomUI::Type::Main);
  EXPECT_TRUE(driver.Sees("30%"));
  SavePictures("sale");
  driver.Wait(5);
  EXPECT_FALSE(driver.IsShown("group_SpacialShop"));
}

TEST_F(BarsTest, AnInvitationWaitsWhileAMatchResultIsShown) {
  Wire wire;
  VersusManager& versus = VersusManager::Inst();
  versus.vsInvitation.Active(7, "Mina", 2);
  Go(VersusScene);
  MainBottomUI::OnActiveFriendButton(true);
  auto bar = MainBottomUI::main.As<MainBottomBar>();
  // During a match result, answering the invitation changes nothing: the button stays and no
  // message is sent. After the status returns to Main, the same call sends the join message, hides
  // the button and leads to the main menu.
  versus.OnStatus(Versus::eStatus::MatchResult);
  bar->OnFriendInvite(true);
  EXPECT_TRUE(driver.IsShown("btn_Friend"));
  EXPECT_THAT(wire.Sent(), ElementsAre());

  versus.OnStatus(Versus::eStatus::Main);
  bar->OnFriendInvite(true);
  EXPECT_EQ(AppScene::sceneType(), MainMenuScene);
  EXPECT_THAT(wire.Sent(), ElementsAre("R_EXERCISE_INVITE_JOIN"));
  EXPECT_FALSE(driver.IsShown("btn_Friend"));
}

TEST_F(BarsTest, TheShopTickerCyclesAndSurvivesAShorterList) {
  GoodsManager& shop = GoodsManager::Inst();
  shop.Initialize();
  for (int item : {1, 2, 3}) {
    // Goods 1 and 3 are notices and 2 is not, so the ticker has two texts to alternate between.
    shop.AddGoods(MakePtr<GoodsData>(GoodsData{
        .goodsID = item, .category = GoodsCategory::Hot, .itemUID = item, .order = item, .isNotice = item != 2}));
  }
  auto ticker =
      Show(R"(<MainShopNoticeUI><Label name="label_Notice" component="TweenAlpha" onFinished="OnFinishNotice"/>
                        </MainShopNoticeUI>)")
          ->Get<MainShopNoticeUI>();
  // Calls the handler that the label's animation names in onFinished, so the test need not wait
  // for the animation.
  auto next = [&] {
    ticker->OnFinishNotice();
    driver.Frames();
    return driver.TextOf("label_Notice");
  };
  ticker->ApplyNotice();
  std::string first = next(), second = next();
  EXPECT_NE(first, second);
  EXPECT_EQ(next(), first);

  // The ticker has already stepped through two notices and now gets a list of one, so an old
  // position must not point past its end.
  shop.Destroy();
  shop.AddGoods(MakePtr<GoodsData>(GoodsData{.category = GoodsCategory::Hot, .itemUID = 1, .isNotice = true}));
  ticker->ApplyNotice();
  // Which of the two texts came first is left open, so goods 1 may match either of them.
  EXPECT_THAT((std::array{first, second}), testing::Contains(next()));
  // The fixture's destructor does not reset the shop, so the test empties it itself.
  shop.Destroy();
}

}  // namespace
