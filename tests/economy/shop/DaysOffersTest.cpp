#include "app/frame/AppScene.h"
#include "economy/shop/CallBackMsg.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "engine/ui/Button.h"
#include "menu/links/AppMove.h"
#include "shell/global/DataGlobalProtocol.h"
#include "social/events/BannerManager.h"
#include "standin/days/Days.h"
#include "standin/modes/Week.h"
#include "standin/shop/Announcements.h"
#include "tests/economy/shop/OffersRoad.h"
#include "ui/boxes/MessageUI.h"

namespace {

struct DaysOffers : OffersRoad {
  DaysOffers() { StandIn::isAnnouncing = true; }
  ~DaysOffers() override { StandIn::isAnnouncing = false; }

  /// Nobody is offered anything on his first day.
  void SignInOnTheSecondDay() {
    peers.user.CreateTeam("Sluggers", 1, 2);
    StandIn::DaysOf(peers.user).firstDay = StandIn::DayNo() - 1;
    SignIn();
  }
  /// Its button comes with the day's news.
  void TapWelcomePack() {
    Until([this] { return driver.IsShown("go_NewUserPackage"); }, "the day's news");
    Tap("go_NewUserPackage");
  }
};

TEST_F(DaysOffers, TheDayBeginsWithOneOfferAfterAnother) {
  SignInOnTheSecondDay();
  UntilOpen(UI::DirectlyChargeBuyEventBoxUI);
  SavePictures("DirectOffer");
  EXPECT_FALSE(MainUI::IsActiveUI(UI::DirectChargeEventBox));
  driver.Back();
  EXPECT_FALSE(MainUI::IsActiveUI(UI::DirectlyChargeBuyEventBoxUI));
  ASSERT_TRUE(MainUI::IsActiveUI(UI::DirectChargeEventBox));
  SavePictures("Banner");
  driver.Wait(0.5f);
  driver.Back();
  EXPECT_FALSE(MainUI::IsActiveUI(UI::DirectChargeEventBox));

  // Its time runs out while it is being read.
  BannerManager::Inst().directBannerList[0].expireTimer.Active(5);
  DataGlobalProtocol::OnOpenDirectBox();
  UntilOpen(UI::DirectlyChargeBuyEventBoxUI);
  driver.Wait(5);
  EXPECT_FALSE(MainUI::IsActiveUI(UI::DirectlyChargeBuyEventBoxUI));

  // Whoever has seen enough of the banner is left alone.
  driver.Tap("toggle_Disable");
  EXPECT_FALSE(MainUI::IsActiveUI(UI::DirectChargeEventBox));
  DataGlobalProtocol::OnOpenDirectBox();
  EXPECT_FALSE(MainUI::IsActiveUI(UI::DirectChargeEventBox));
}

TEST_F(DaysOffers, AnOfferCountsOnceItIsPaidFor) {
  SignInOnTheSecondDay();
  UntilOpen(UI::DirectlyChargeBuyEventBoxUI);
  MainUI::ShutsUIs();
  auto bought = [] { return BannerManager::Inst().directBannerList[2].remainCount; };
  for (bool isCancelled : {true, false}) {
    EXPECT_EQ(bought(), 0);
    AppScene::ForceLoad(SceneType::PlayerRecruitScene, /*the market*/ 1);
    UntilOpen(UI::DirectlyChargeBuyEventBoxUI);
    if (isCancelled) SavePictures("CountedOffer");
    driver.Tap("DirectlyChargeBuyEventBoxUI(Clone)/Btn_Buy");
    Answer(isCancelled ? "Choice0" : "Choice2");
    if (isCancelled) AnswerBox();
  }
  Until([&] { return bought() == 1; }, "the purchase");
}

TEST_F(DaysOffers, AnOfferWaitsUntilTheGuideIsRead) {
  std::erase_if(peers.user.guidesRead, [](auto page) { return page.first == ToInt(SceneType::TeamManageScene); });
  SignInOnTheSecondDay();
  UntilOpen(UI::DirectlyChargeBuyEventBoxUI);
  MainUI::ShutsUIs();
  AppScene::ForceLoad(SceneType::TeamManageScene);
  UntilOpen(UI::GuideView);
  driver.Wait(1);
  EXPECT_FALSE(MainUI::IsActiveUI(UI::DirectlyChargeBuyEventBoxUI));
  while (MainUI::IsActiveUI(UI::GuideView)) driver.Tap("button_Next");
  UntilOpen(UI::DirectlyChargeBuyEventBoxUI);
}

TEST_F(DaysOffers, SpecialOffersComeUpOnceADay) {
  GameSetting::UpdateSetting(SettingType::LoginDate, 0);
  OpenShop();
  UntilOpen(UI::SpecialItemBoxUI);
  SavePictures("SpecialOffers");
  auto grid = driver.Get<WrapContent>("uiSpecialOffers/grid");
  ASSERT_EQ(grid->count(), 3);  // Not the one for returning users.

  int64_t before = cash();
  driver.Tap(grid->RowOf(2)->Find("button_Purchase"));
  UntilAnswered();
  EXPECT_EQ(cash(), before - 690);
  EXPECT_TRUE(HasMail(133));
  EXPECT_EQ(GoodsManager::Inst().GetGoodsData(1204)->limitNowCount, 1);
  AnswerBox();
  MessageUI::Break();

  driver.Tap(grid->RowOf(1)->Find("button_Purchase"));
  Answer("Choice2");
  UntilGranted();
  EXPECT_TRUE(HasMail(112));
  EXPECT_EQ(grid->count(), 2);

  EXPECT_FALSE(MainUI::IsActiveUI(UI::UserPackageBoxUI));
  driver.Back();
  EXPECT_FALSE(MainUI::IsActiveUI(UI::SpecialItemBoxUI));
  UntilOpen(UI::UserPackageBoxUI);
  driver.Wait(0.5f);
  driver.Back();
  // A link leads to the packages for new users, wherever it stands.
  AppMove::Action(800, 700);
  UntilOpen(UI::NewUserPakageBoxUI);
  SavePictures("WelcomeByLink");
  driver.Wait(0.5f);
  driver.Back();
  ShopPopUp::CloseBox();
  Tap("Btn_Shop");
  UntilAnswered();
  EXPECT_FALSE(MainUI::IsActiveUI(UI::SpecialItemBoxUI));
}

TEST_F(DaysOffers, WhoComesBackFindsHisOwnOffers) {
  constexpr int kWelcomeBack = 936381, kForReturningUsers = 936470, kForNewUsers = 936469;
  peers.user.CreateTeam("Sluggers", 1, 2);
  StandIn::DaysOf(peers.user).userCase = StandIn::kReturningUser;
  SignIn();
  TapWelcomePack();
  UntilOpen(UI::NewUserPakageBoxUI);
  SavePictures("WelcomeBack");
  EXPECT_TRUE(Says(kWelcomeBack));
  driver.Back();
  Net::GProtocol::OnSend_R_SHOP_SPECIAL_LIST();
  UntilOpen(UI::SpecialItemBoxUI);
  SavePictures("ReturningUser");
  EXPECT_TRUE(Says(kForReturningUsers));
  EXPECT_FALSE(Says(kForNewUsers));
}

TEST_F(DaysOffers, ANewUserIsWelcomedWithOnePackageAfterAnother) {
  SignIn();
  UntilAnswered();
  for (int tag : {0, 1}) {
    TapWelcomePack();
    UntilOpen(UI::NewUserPakageBoxUI);
    SavePictures(Format("Welcome{0}", tag));
    EXPECT_EQ(GoodsManager::Inst().GetGoodsList(GoodsCategory::ComebackPakage).at(0)->chargeTag, tag);
    driver.Tap("NewUserPackage(Clone)/btn_Buy");
    EXPECT_FALSE(MainUI::IsActiveUI(UI::NewUserPakageBoxUI));
    Answer("Choice2");
    Until([] { return MainUI::IsActiveUI(UI::ItemOpen) || MainUI::IsActiveUI(UI::CardDraft); }, "the package");
    MessageUI::Break();
    AppScene::ForceLoad(SceneType::MainMenuScene);
    driver.Frames(2);
    UntilAnswered();
  }
  TapWelcomePack();
  UntilOpen(UI::NewUserPakageBoxUI);
  EXPECT_FALSE(driver.Get<Button>("NewUserPackage(Clone)/btn_Buy")->enabled());
}

TEST_F(DaysOffers, DiamondsAreBoughtWhereTheyRanShort) {
  SignIn();
  Manage::App::CallBackMsg::OnChangeDiaShopScene(MsgID::Ok);
  UntilOpen(UI::RechargeCashBoxUI);
  SavePictures("Recharge");
  auto grid = driver.Get<WrapContent>("RechargeCashBoxUI(Clone)/grid");
  EXPECT_EQ(grid->count(), 4);
  int64_t before = cash();
  driver.Tap(grid->RowOf(0)->GetInChildren<ElementShop>()->object());
  driver.Frames(2);
  driver.Tap("ShopProductBox(Clone)/Btn_Buy");
  Answer("Choice2");
  UntilGranted();
  EXPECT_EQ(cash(), before + 100);
  EXPECT_TRUE(MainUI::IsActiveUI(UI::RechargeCashBoxUI));
}

TEST_F(DaysOffers, TheBackKeyClosesTheQuickMenuBeforeTheShop) {
  OpenShop();
  Tap("button_QuickMenu");
  driver.Back();
  EXPECT_FALSE(driver.IsShown("group_QuickMenu"));
  EXPECT_TRUE(ShopPopUp::Inst);
  driver.Wait(0.5f);
  driver.Back();
  EXPECT_FALSE(ShopPopUp::Inst);
}

}  // namespace
