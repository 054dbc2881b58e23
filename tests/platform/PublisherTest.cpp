#include "app/frame/AppScene.h"
#include "app/tables/constants/SystemDefineTBL.h"
#include "economy/shop/GoodsData.h"
#include "economy/shop/LocalPush.h"
#include "engine/draw/Texture.h"
#include "engine/services/Files.h"
#include "engine/services/Json.h"
#include "engine/ui/Input.h"
#include "net/GlobalProtocol.h"
#include "platform/fakes/FakePlayGames.h"
#include "platform/fakes/FakePublisher.h"
#include "platform/social/GooglePlay.h"
#include "shell/login/VaspLogin.h"
#include "social/friends/FriendInviteManager.h"
#include "social/friends/VaspFriends.h"
#include "tests/platform/PlatformTest.h"
#include "tests/support/FakeScenes.h"
#include "ui/boxes/MessageBoxUI.h"

using namespace testing;
using namespace VaspManager;
using Fakes::Fault;
using Sdk::LoginType;

namespace {

struct PublisherTest : PlatformTest {
  PublisherTest() { Sdk::publisher->Initialize({}); }
  void SignIn(LoginType type) {
    Sdk::publisher->Login(type, OnAuthLogin);
    type == LoginType::Account ? Choose(1) : driver.Frames(2);
  }
  void GoToMenu() {
    AppScene::ForceLoad(SceneType::MainMenuScene);
    driver.Frames(2);
  }
  FakePublisher& publisher() { return static_cast<FakePublisher&>(*Sdk::publisher); }

  FakeScenes scenes{SceneType::LoginScene, SceneType::MainMenuScene};
};

TEST_F(PublisherTest, WithoutTheSdkAGuestIsStoredInThePreferences) {
  Fakes::Remove();
  Auth_Login();
  std::string first = ServiceModule::GetPID();
  EXPECT_THAT(first, MatchesRegex("[0-9A-F]{32}"));
  EXPECT_THAT(ServiceModule::GetUID(), MatchesRegex("[1-9][0-9]{5}"));
  EXPECT_EQ(ServiceModule::GetGameToken(), "0");
  EXPECT_FALSE(ServiceModule::IsGuest() || ServiceModule::IsAccount());
  Auth_Login();
  EXPECT_EQ(ServiceModule::GetPID(), first);
}

TEST_F(PublisherTest, AnAccountTakesOverTheGuestsGameAndALaterGuestMustChoose) {
  Log::Capture log;
  SignIn(LoginType::Guest);
  std::string first = account_vid;
  GoToMenu();
  ServiceModule::VaspLogin();
  driver.Wait(0.3f);
  SavePictures("SignIn");
  Choose(1);
  EXPECT_TRUE(ServiceModule::IsAccount());
  EXPECT_EQ(account_vid, first);
  EXPECT_EQ(AppScene::sceneType(), SceneType::LoginScene);

  Auth_Logout(MsgID::Ok);
  SignIn(LoginType::Guest);
  std::string second = account_vid;
  ASSERT_NE(second, first);
  GoToMenu();
  SignIn(LoginType::Account);
  EXPECT_EQ(account_vid, second);
  driver.Wait(0.3f);
  SavePictures("Selection");
  Choose(1);
  EXPECT_EQ(AppScene::sceneType(), SceneType::LoginScene);
  EXPECT_EQ(Sdk::publisher->GetAccount().vid, first);
  EXPECT_FALSE(log.Has(account_accessToken));
}

TEST_F(PublisherTest, AGuestWhoCannotBeStoredIsWarnedBeforeCreatingATeam) {
  constexpr int kCannotSave = 811026;
  TemporaryFolder disk;
  Preferences::UseFile(disk / "preferences");
  Files::CreateFolder(disk / "bench.player.Guest/in its place");
  account_vid.clear();
  SignIn(LoginType::Guest);
  driver.Wait(0.3f);
  SavePictures("CannotSave");
  EXPECT_TRUE(Says(kCannotSave));
  Choose(1);
  EXPECT_TRUE(Says(kCannotSave)) << "there is still no room";
  EXPECT_EQ(account_vid, "");
  Choose(0);
  EXPECT_NE(account_vid, "");
  Preferences::UseMemory();
}

TEST_F(PublisherTest, AFailureIsOnlyShownWhileLoggingIsOnAndNeverAfterACancel) {
  for (auto [useLog, code, isShown] : {std::tuple{false, Sdk::ErrorCode::Network, false},
                                       {true, Sdk::ErrorCode::Canceled, false},
                                       {true, Sdk::ErrorCode::Network, true}}) {
    Sdk::publisher->useLog = useLog;
    Fakes::Fail(Fault::View, code);
    ServiceModule::ShowNotice();
    driver.Frames(2);
    EXPECT_EQ(HasBox(), isShown);
  }
}

TEST_F(PublisherTest, DuringMaintenanceViewsAreRefusedAndSignInsIgnored) {
  SetEmergency(true);
  ServiceModule::ShowVasp();
  SignIn(LoginType::Guest);
  EXPECT_TRUE(Says(990002));
  EXPECT_FALSE(driver.Find("Choice0"));
  EXPECT_EQ(account_vid, "4711");
}

TEST_F(PublisherTest, TheExitQuestionKeepsTheBackKeyFromTheGame) {
  ShowExitView();
  driver.Wait(0.3f);
  SavePictures("Exit");
  Input::PressKey(Key::Back);
  Input::Dispatch();
  EXPECT_FALSE(Input::WasPressed(Key::Back));
  driver.Frames(2);
  EXPECT_FALSE(driver.Find("Choice0"));
  EXPECT_FALSE(Platform::Inst().quitRequested);
  ShowExitView();
  Choose(1);
  EXPECT_TRUE(Platform::Inst().quitRequested);
}

TEST_F(PublisherTest, LeavingThePlatformSignsOut) {
  SignIn(LoginType::Account);
  GoToMenu();
  ServiceModule::ShowVasp();
  Choose(1);
  EXPECT_EQ(Sdk::publisher->GetAccount().vid, "");
  EXPECT_EQ(AppScene::sceneType(), SceneType::LoginScene);
}

TEST_F(PublisherTest, AReviewIsAskedForOnlyInTheStoreThatItIsMeantFor) {
  for (int market : {-1, 0, 1, 100}) {
    ServiceModule::ShowReview(market);
    driver.Frames();
    EXPECT_EQ(Says(811022), market == 100) << market;
  }
}

TEST_F(PublisherTest, AnEnvironmentVariableSetsFaults) {
  setenv("FAKES_FAIL", " Purchase Login=InvalidSession  Nonsense Shop=Nonsense = Purchase=Canceled", 1);
  Fakes::Install();
  unsetenv("FAKES_FAIL");
  using enum Sdk::ErrorCode;
  EXPECT_EQ(Fakes::Outcome(Fault::Login).errorCode, InvalidSession);
  EXPECT_EQ(Fakes::Outcome(Fault::Shop).errorCode, Success);
  for (auto code : {Network, Canceled, Success}) EXPECT_EQ(Fakes::Outcome(Fault::Purchase).errorCode, code);
}

TEST_F(PublisherTest, CouponCodesAreExplained) {
  for (auto [json, text] : {std::pair{R"({"code": 100})", 999057},
                            {R"({"code": 204})", 999049},
                            {R"({"code": 306})", 999054},
                            {R"({"code": 307})", 999056},
                            {R"({"code": "100"})", 999056},
                            {"[]", 999056}}) {
    Log::Capture quiet;
    Json param = ParseJson(json);
    OnEngagement({}, Sdk::EngagementType::Coupon, Sdk::EngagementState::End, &param);
    EXPECT_TRUE(Says(text)) << json;
    MessageBoxUI::Close();
  }
}

TEST_F(PublisherTest, ConsentToNotificationsIsSavedAndReadBack) {
  GameSetting::UpdateSetting(SettingType::PushNight, true);
  UpdatePush();
  GameSetting::UpdateSetting(SettingType::PushNight, false);
  Fakes::Fail(Fault::Push);
  for (bool expected : {false, true}) {
    InitRomotePush();
    driver.Frames(2);
    EXPECT_EQ(GameSetting::IsPushNight, expected);
  }
}

TEST_F(PublisherTest, RemindersObeyTheSwitchesAndTheNight) {
  struct Case {
    int hour, switches;
    bool atNight;
    GoodsEventType type;
    int id;
  };
  using enum GoodsEventType;
  for (Case c : {Case{8, 1, false, Free_Player, 1004},
                 {20, 2, false, Free_Item, 1007},
                 {21, 1, false, Free_Hot, 0},
                 {7, 1, true, Free_Hot, 1006},
                 {12, 4, false, Free_Hot, 0},
                 {12, 1, false, FreeForce, 0}}) {
    Brackwood::Wrapper::LocalPush::DeleteAll();
    GameSetting::IsPushGame = c.switches;
    GameSetting::IsPushNight = c.atNight;
    GoodsData goods;
    goods.eventType = c.type;
    goods.expireTimer.Active(24 + c.hour - DateTime::Now().hour(), 30 - DateTime::Now().minute(), 0);
    Brackwood::Wrapper::LocalPush::SendGoods(goods);
    EXPECT_EQ(publisher().localPushes.empty() ? 0 : publisher().localPushes.begin()->first, c.id) << c.hour;
  }
  RegistLocalPush(1004, "a", "b", 60);
  RegistLocalPush(1004, "a", "b", 0);
  EXPECT_TRUE(publisher().localPushes.empty());
}

TEST_F(PublisherTest, AchievementsAreReportedUpToTheCount) {
  auto& social = Brackwood::Social::Social::Inst();
  social.SocialInit(std::make_unique<GooglePlay>());
  social.Authenticate({});
  for (auto [row, count] : {std::pair{999, 5000}, {1, 9}, {1, 100}}) {
    EXPECT_THAT(FakePlayGames::Unlocked(), IsEmpty());
    auto in = Body(row, count);
    GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::E_GOOGLE_ACHIEVEMENT, in);
  }
  EXPECT_THAT(FakePlayGames::Unlocked(), ElementsAre("wins_10", "wins_100"));
  social.SocialInit(nullptr);
}

TEST_F(PublisherTest, OnlyAccountsCanListAndInviteFriends) {
  std::vector<std::string> ids;
  auto collect = [&](const Brackwood::Result&, const std::vector<Friend>& friends) {
    for (const Friend& person : friends) ids.push_back(person.vasp_uid);
  };
  SignIn(LoginType::Guest);
  GetFriendsVasp(Sdk::FriendType::OutGame, collect);
  SignIn(LoginType::Account);
  EXPECT_THAT(ids, IsEmpty());

  GetMyProfileFB({});
  GetFriendsVasp(Sdk::FriendType::OutGame, collect);
  driver.Frames(2);
  ASSERT_EQ(Count(ids), 3);
  EXPECT_EQ(FriendInviteManager::Inst().fbAccountID, "fb100001");
  int delivered = 0;
  Fakes::Fail(Fault::Invitation);
  InviteVaspFriend({ids, "Play ball"}, [&](const Sdk::Result&) { ++delivered; });
  driver.Frames(2);
  EXPECT_EQ(delivered, 2);
}

TEST_F(PublisherTest, AProfilePictureIsNeverReadFromTheDevice) {
  Routine load = LoadProfileImg("file:///etc/passwd", [](Ptr<Texture>) { ADD_FAILURE(); });
  Log::Capture log;
  EXPECT_TRUE(driver.WaitUntil([&] { return !load.Step(); }));
  EXPECT_TRUE(log.Has("LoadProfileImg Error"));
}

}  // namespace
