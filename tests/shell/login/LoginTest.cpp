#include "app/frame/AppConfig.h"
#include "app/frame/AppScene.h"
#include "cards/CardManager.h"
#include "cards/equipment/EquipManager.h"
#include "cards/rosters/RosterManager.h"
#include "cards/staff/StaffManager.h"
#include "engine/services/Resources.h"
#include "net/GServer.h"
#include "net/NetworkManager.h"
#include "net/PacketRead.h"
#include "platform/fakes/Fakes.h"
#include "platform/publisher/VaspManager.h"
#include "shell/login/LoginScene.h"
#include "shell/login/logo/LogoScene.h"
#include "social/club/ClubManager.h"
#include "standin/club/Clubs.h"
#include "standin/trophies/Trophies.h"
#include "tests/support/Road.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"
#include "user/trophies/TrophyRoomManager.h"

using StandIn::Session;
using enum PROTOCOL_TYPE;

class LoginTest : public Road {
 protected:
  bool Reads(int stringID) { return driver.Sees(Split(Text(StringId{stringID}).str(), '\n').front()); }
  void UntilError() {
    Until([] { return loginState() == LoginSceneSeq::Error; }, "the error state");
    UntilMessageBox();
  }
  void Next() {
    driver.Tap("btn_next");
    UntilAnswered();
  }
};

TEST_F(LoginTest, ANewUserCreatesATeamAndFindsItAgainAtTheNextStart) {
  Log::Capture log;
  SignInAsNewUser(7, "독수리");
  for (int start = 0; start < 2; ++start) {
    EXPECT_EQ(UserBase::Inst().TeamName, "독수리");
    EXPECT_EQ(UserBase::Inst().TeamNo(), 7);
    EXPECT_EQ(UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT), peers.user.gold);
    EXPECT_EQ(CardManager::Inst().cardCount(), 28);
    EXPECT_EQ(Count(RosterManager::Inst().GetLineupPitchers(1)), 11);
    EXPECT_EQ(Count(RosterManager::Inst().GetLineupBatters(1)), 14);
    EXPECT_EQ(Count(RosterManager::Inst().GetLineupBatters(1, 0)), 15);
    EXPECT_EQ(StaffManager::Inst().staffCount(), Count(peers.user.staff));
    EXPECT_EQ(ItemManager::Inst().itemList.size(), peers.user.items.size());
    if (start == 0) SignIn();
  }
  EXPECT_EQ(peers.game.ReceivedCount(R_TEAM_CREATE), 1);
  EXPECT_THAT(log.errors, testing::IsEmpty());
  EXPECT_FALSE(log.Has("find is failed"));
}

TEST_F(LoginTest, NeitherATapNorTheBackKeySkipsALogo) {
  Launch();
  auto& steps = dynamic_cast<class LogoScene&>(*AppScene::scene()).stepMgr;
  driver.TapAt({0, 0});
  EXPECT_TRUE(AppScene::scene()->OnBack());
  EXPECT_EQ(steps.currentState(), LogoSceneSeq::Google);
  UntilScene(SceneType::LoginScene);
  driver.Wait(0.9f);
  EXPECT_EQ(loginState(), LoginSceneSeq::None);
}

TEST_F(LoginTest, AGuestIsAskedOnlyOnceHowToSignIn) {
  Fakes::Install();
  Launch();
  Until([&] { return driver.IsShown("uiBtn_Guest"); });
  SavePictures("channels");
  TouchToStart();
  UntilScene(SceneType::TeamCreateScene);
  Launch();
  Until([&] { return driver.IsShown("uiEnterGame"); });
  // A user who became a guest by mistake can go back and sign in to their account.
  TouchToStart();
  UntilScene(SceneType::TeamCreateScene);
  driver.Wait(1);
  driver.Back();
  Until([&] { return driver.Sees("Sign out"); });
  SavePictures("GuestLeaves");
  driver.Tap("Choice1");
  Until([&] { return driver.IsShown("uiBtn_Guest"); });
}

TEST_F(LoginTest, TheBuiltInConfigurationIsUsedWithoutAContentServer) {
  AppConfig::ChooseContentRoot("");
  std::string config = Resources::BuiltIn().Read("server_config.json").value();
  Resources::Override("server_config.json", Replace(config, "17001", std::to_string(peers.game.port())));
  SignIn();
  EXPECT_THAT(content.TakeRequests(), testing::IsEmpty());
}

TEST_F(LoginTest, ABadConfigurationOffersToStartAgain) {
  const std::pair<const char*, std::optional<std::string>> kCases[] = {
      {"server_config.json", R"({"selected_config": "a", "config_list": [{"type": "a", "serverPort": "65536"}]})"},
      {"server_config.json", R"({"selected_config": "a", "config_list": []})"},
      {"server_config.json", R"({"selected_config": 1})"},
      {"server_config.json", "null"},
      {"server_config.json", std::nullopt}};
  Launch();
  for (const auto& [file, body] : kCases) {
    content.Put(file, body);
    UntilError();
    EXPECT_TRUE(Reads(999014));
    AnswerBox();
  }
  EXPECT_EQ(peers.game.sessionCount(), 0);
  EXPECT_FALSE(Platform::Inst().quitRequested);
}

TEST_F(LoginTest, AMissingOrBrokenWhitelistDoesNotMatter) {
  for (std::optional<std::string> body : {std::optional<std::string>(), {"<html>"}}) {
    Log::Capture log;
    content.Put("whitelist.json", body);
    EXPECT_NO_THROW(SignIn());
  }
}

TEST_F(LoginTest, LoginResult78AlsoLeadsToTeamCreation) {
  peers.game.On(R_GAMEACCOUNT_LOGIN, [](Session& session, PacketRead&) {
    session.SignIn(session.peers().user);
    session.Reply(uint8_t{78}, session.IssueTicket(), "127.0.0.1", session.server.port());
  });
  SignInAsNewUser();
  EXPECT_FALSE(HasMessageBox());
}

TEST_F(LoginTest, AnOldVersionIsSentToTheStore) {
  content.Put("market_config.json", R"({"market_config_list": [{"buildMarket": "None", "mustUpdate": "1.0.0",
      "url": "https://store.example/game", "mustUpdateMessage": "Too old"}]})");
  Launch();
  UntilMessageBox();
  EXPECT_TRUE(driver.Sees("Too old"));
  AnswerBox();
  EXPECT_EQ(Platform::Inst().lastOpenedUrl, "https://store.example/game");
  EXPECT_EQ(loginState(), LoginSceneSeq::CDNCheck);
}

TEST_F(LoginTest, AServerThatComesBackLetsTheSecondTryIn) {
  peers.game.Stop();
  Launch();
  UntilError();
  SavePictures("no-server");
  peers.game.Start();
  AnswerBox();
  WaitForTouchToStart();
  SavePictures("start");
}

TEST_F(LoginTest, ARefusedLoginSaysWhy) {
  struct Case {
    uint8_t result;
    const char* text;
    bool quits;
    SceneType next;
  };
  using enum SceneType;
  for (Case refusal :
       {Case{2, "suspended", true, BreakScene}, Case{5, "[5/0]", true, BreakScene},
        Case{12, "latest version", false, BreakScene}, Case{13, "maintenance", true, BreakScene},
        Case{14, "New content", false, LogoScene}, Case{20, "sign-in service", false, SceneType::LoginScene}}) {
    SCOPED_TRACE(refusal.text);
    peers.game.On(R_GAMEACCOUNT_LOGIN, [=](Session& session, PacketRead&) { session.Reply(refusal.result); });
    Launch();
    UntilScene(BreakScene);
    UntilMessageBox();
    EXPECT_TRUE(driver.Sees(refusal.text));
    EXPECT_FALSE(NetworkManager::Inst().IsConnected(SERVER_TYPE::GSERVER));
    AnswerBox();
    EXPECT_EQ(std::exchange(Platform::Inst().quitRequested, false), refusal.quits);
    EXPECT_EQ(AppScene::sceneType(), refusal.next);
  }
}

TEST_F(LoginTest, ALoginThatCannotCompleteDoesNotWaitForEver) {
  const std::function<void(Session&)> kCases[] = {
      [](Session&) {}, [](Session& session) { session.Reply(uint8_t{0}); },
      [](Session& session) { session.Reply(uint8_t{0}, 1, "127.0.0.1", session.server.port()); },
      [](Session& session) {
        session.Reply(uint8_t{0}, 1, "127.0.0.1", session.server.port());
        for (auto id : {E_LOAD_GAMEINFO, E_LOAD_CARDINFO, E_LOAD_CARDINFO_EX, E_LOAD_ITEMINFO, E_LOAD_CLUBINFO,
                        E_LOAD_MYPLAYERINFO}) {
          session.Send(id, uint8_t{1});
        }
      }};
  Log::Capture log;
  Launch();
  for (const auto& answer : kCases) {
    peers.game.On(R_GAMEACCOUNT_LOGIN, [&](Session& session, PacketRead&) { answer(session); });
    // This throws if no box comes that starts the login again.
    do AnswerBox();
    while (loginState() != LoginSceneSeq::None);
    EXPECT_EQ(AppScene::sceneType(), SceneType::LoginScene);
  }
}

TEST_F(LoginTest, ALoginSucceedsThoughItsPacketsAreSplit) {
  peers.game.faults = {.split = 97};
  SignIn();
  EXPECT_EQ(CardManager::Inst().cardCount(), 300);
  EXPECT_EQ(CardManager::Inst().FindCard(2)->equipCount(), 2);
}

TEST_F(LoginTest, ACollectionTooLargeForOnePacketArrivesWhole) {
  peers.user.CreateTeam("Hoarders", 1, 2);
  while (Count(peers.user.cards) < 500) peers.user.AddCard(1001);
  for (auto& [id, card] : peers.user.cards) {
    for (int phase = 1; phase < ToInt(TrainingPhase::Max); ++phase) card.training.push_back({phase, 1});
  }
  while (Count(peers.user.equipment) < 6000) peers.user.AddPiece(1011);
  auto [lastPiece, lastCard] = std::pair(peers.user.equipment.rbegin()->first, peers.user.cards.rbegin()->first);
  peers.user.equipment.at(lastPiece).wearer = lastCard;
  SignIn();
  EXPECT_EQ(EquipManager::Inst().lstEquips.size(), peers.user.equipment.size());
  EXPECT_EQ(CardManager::Inst().FindCard(lastCard)->equipCount(), 1);
  EXPECT_EQ(CardManager::Inst().cardCount(), 500);
  for (const auto& card : CardManager::Inst().GetPlayers())
    EXPECT_EQ(card->training.GetGrade(TrainingPhase::Phase_10), TrainingGrade::Nomal);
  EXPECT_EQ(TrophyRoomManager::Inst().lstTrophyRoomData.size(), peers.user.Of<StandIn::Trophies>().won.size());
}

TEST_F(LoginTest, AUserWithANewTeamReconnectsWithoutANewLogin) {
  SignInAsNewUser();
  auto ticket = peers.user.ticket;
  peers.game.Cut();
  AnswerBox();
  Until([&] { return peers.user.ticket != ticket; });
  driver.Wait(1);
  EXPECT_EQ(AppScene::sceneType(), SceneType::MainMenuScene);
  EXPECT_FALSE(HasMessageBox());
}

TEST_F(LoginTest, DuringMaintenanceOnlyUsersWithATeamGetIn) {
  peers.game.On(R_GAMEACCOUNT_CHECK, [](Session& session, PacketRead&) { session.Reply(true); });
  Launch();
  TouchToStart();
  UntilMessageBox();
  EXPECT_TRUE(Reads(999059));
  AnswerBox();
  SignIn();
}

TEST_F(LoginTest, AMemberJoinsTheClubServerOrGoesOnWithoutIt) {
  Join(peers.users, peers.user, StandIn::kNightOwls);
  SignIn();
  EXPECT_EQ(ClubManager::Inst().clubBase().clubName, "Night Owls");
  EXPECT_EQ(ClubManager::Inst().members().length(), 1);
  EXPECT_TRUE(NetworkManager::Inst().IsConnected(SERVER_TYPE::CSERVER));
  peers.club.On(PROTOCOL_TYPE_CX::R_CLUB_USERJOIN, [](Session&, PacketRead&) {});
  SignIn();
  EXPECT_TRUE(Reads(912104));
  EXPECT_FALSE(NetworkManager::Inst().IsConnected(SERVER_TYPE::CSERVER));

  driver.Wait(5);
  peers.club.Stop();
  SignIn();
  EXPECT_TRUE(Reads(912104));
}

TEST_F(LoginTest, TeamCreationRefusesBadNamesAndKeepsChoicesOnTheWayBack) {
  Launch();
  TouchToStart();
  UntilScene(SceneType::TeamCreateScene);
  SavePictures("leagues");
  PickClub(2);
  driver.Tap("btn_back");
  SavePictures("club");
  PickClub(8);
  SavePictures("name");
  EXPECT_TRUE(driver.Sees("Founded in 1956"));
  driver.Tap("toggle_Picher");
  SavePictures("pitchers");
  EXPECT_TRUE(driver.Sees("CP"));
  driver.Tap("toggle_Batter");
  EXPECT_TRUE(driver.Sees("SS") && !driver.Sees("CP"));
  driver.Tap("toggle_Batter");
  EXPECT_TRUE(driver.Sees("Founded in 1956"));
  for (auto [name, verdict] : {std::pair{"Big Bats", 933062}, {"Champions", 920016}, {"X", 920017}}) {
    driver.Type("input", name);
    Next();
    EXPECT_TRUE(Reads(verdict)) << name;
    driver.Wait(5);
  }
  EXPECT_EQ(peers.game.ReceivedCount(R_TEAMNAME_CHECK), 2);

  driver.Type("input", "Krakens\u3000");
  Next();
  driver.Tap("toggle.3");
  driver.Tap("Nation_8");
  SavePictures("nation");
  Next();
  SavePictures("final");
  driver.Back();
  driver.Tap("btn_back");
  EXPECT_TRUE(driver.Sees("Krakens"));
  Next();
  // The continent is remembered, but its first nation is chosen again.
  Next();
  Next();
  UntilScene(SceneType::MainMenuScene);
  EXPECT_EQ(std::tuple(peers.user.teamName, peers.user.teamNo, peers.user.nation), std::tuple("Krakens", 8, 6));
}
