#include "app/frame/Config.h"
#include "menu/lobby/GameModeItemUI.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/season/SeasonManager.h"
#include "modes/versus/VersusManager.h"
#include "social/club/ClubManager.h"
#include "standin/season/Seasons.h"
#include "standin/turnversus/TurnVersusRecord.h"
#include "standin/versus/VersusLobby.h"
#include "tests/support/FakeScenes.h"
#include "tests/support/Road.h"
#include "tests/support/Wire.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

namespace {

using enum SceneType;
using enum PROTOCOL_TYPE;
using BTN = GameModeSelectUI::BTN;
using u8 = uint8_t;

std::string Tile(BTN mode, std::string_view part = {}) {
  return Format("uiGameModeItemList.{0}{1}{2}", ToInt(mode), part.empty() ? "" : "/", part);
}

using LobbyRoad = Road;

TEST_F(LobbyRoad, TheMainMenuLeadsToTheUsersStandingInEveryMode) {
  SignIn();
  UntilAnswered();
  auto& season = peers.user.Of<StandIn::Seasons>().current;
  season = {.teamID = 901, .level = 3, .stage = SeasonSeries::PennantRace, .round = 20};
  for (int game = 0; game < 20; ++game) season.games.push_back({.away = {901, game < 13 ? 2 : 0}, .home = {902, 1}});
  VersusRecordOf(peers, peers.user.userKey).weeks.front() = {.points = 9345, .wins = 5};
  peers.user.Of<StandIn::TurnVersusRecord>().ThisWeek().points = 3200;
  driver.Tap("Btn_PlayMode");
  UntilScene(GameModeScene);
  UntilAnswered();
  SavePictures("lobby");

  const std::tuple<BTN, const char*, const char*> shown[] = {{BTN::Season, "label_Grade", "Pro"},
                                                             {BTN::Season, "label_Desc.0", "13 W – 7 L"},
                                                             {BTN::VersusAction, "label_Name", "Legend"},
                                                             {BTN::VersusAction, "label_Desc.0", "Rank 1"},
                                                             {BTN::VersusAction, "label_Desc.1", "9,345 pts"},
                                                             {BTN::VersusSimul, "label_Desc.0", "Unranked"},
                                                             {BTN::TurnVersus, "label_Grade", "All-Star"},
                                                             {BTN::Challenge, "label_Desc.1", "10"}};
  for (auto [mode, part, text] : shown) EXPECT_EQ(driver.TextOf(Tile(mode, part)), text);
  EXPECT_FALSE(driver.IsShown("GameModeSelectUI(Clone)/go_EventGroup"));

  driver.Back();
  UntilScene(MainMenuScene);
}

struct Lobby : GameTest {
  Lobby() {
    SeasonManager::Inst().Destroy();
    UserBase::Inst().SetTeamNo(1);
    Enter();
  }
  ~Lobby() override {
    Config::project = project;
    ClubManager::Inst().clubWarInfo = {};
  }

  void Enter() {
    AppScene::ForceLoad(GameModeScene);
    driver.Frames(3);
    toldOfSeason = wire.Take(R_GAMEMODE_LOBBY_INFO).ReadByte();
    Net::Answered(R_SERVER_EVENT_INFO);
  }
  void Answer(SeasonSeries series, double seconds = 0, u8 wins = 2, u8 isEvent = 0) {
    EXPECT_TRUE(wire.Receive(A_GAMEMODE_LOBBY_INFO, u8(series), u8{2}, u8{3}, wins, u8{1}, u8{0}, isEvent, seconds,
                             /*versus*/ 9, 600, 0, 0, 1000, 1000, true, false, false, false,
                             /*turns*/ 600, 0, u8{0}, false, /*challenge*/ 17, 1, 2));
    driver.Frames();
  }

  Config::ProjectType project = std::exchange(Config::project, Config::ProjectType::NON);
  Wire wire;
  FakeScenes scenes{MainMenuScene,  SeasonScene,  TurnVersusScene, VersusScene,
                    ChallengeScene, HomerunScene, FriendScene};
  int toldOfSeason = 0;
};

TEST_F(Lobby, EachTileLeadsToItsMode) {
  const std::tuple<std::string, SceneType, int> ways[] = {
      {Tile(BTN::Season), SeasonScene, 0},       {Tile(BTN::TurnVersus), TurnVersusScene, 0},
      {Tile(BTN::VersusSimul), VersusScene, 2},  {Tile(BTN::VersusAction), VersusScene, 1},
      {Tile(BTN::Challenge), ChallengeScene, 0}, {Tile(BTN::Homerun), HomerunScene, 0},
      {"Btn_Friendly", FriendScene, 0}};
  for (const auto& [button, scene, subScene] : ways) {
    VersusManager::Inst().status = Versus::eStatus::MatchResult;
    Answer(SeasonSeries::SeasonEnd);
    driver.Tap(button);
    driver.Frames(2);
    EXPECT_EQ(AppScene::sceneType(), scene);
    EXPECT_EQ(AppScene::Inst().subSceneType, subScene);
    EXPECT_EQ(VersusManager::Inst().status == Versus::eStatus::None, scene == VersusScene);
    Enter();
  }
  Config::project = Config::ProjectType::QSL;
  Answer(SeasonSeries::SeasonEnd);
  Enter();
  EXPECT_FALSE(driver.IsShown(Tile(BTN::Homerun)));
}

TEST_F(Lobby, TheSeasonTileShowsHowFarTheSeasonIs) {
  const std::pair<SeasonSeries, const char*> lines[] = {{SeasonSeries::PennantResult, "2 W – 1 L"},
                                                        {SeasonSeries::PostSeason_B, "Semifinal · Game 4 (2–1)"},
                                                        {SeasonSeries::SeasonResult, "See how your season ended"},
                                                        {SeasonSeries::SeasonEnd, ""}};
  for (auto [series, line] : lines) {
    SeasonManager::Inst().lobbyInfo.Clear();
    Answer(series);
    EXPECT_EQ(driver.TextOf(Tile(BTN::Season, "label_Desc.0")), line);
    EXPECT_EQ(driver.TextOf(Tile(BTN::Season, "label_Grade")), *line ? "Minor" : "New season");
  }
}

TEST_F(Lobby, ALaterAnswerUpdatesOnlyTheEventAndTheWaitForANewSeason) {
  EXPECT_EQ(toldOfSeason, 0);
  Answer(SeasonSeries::PennantRace, 0, 5);
  Enter();
  EXPECT_EQ(toldOfSeason, 1);
  Answer(SeasonSeries::PostSeason_S, 59.9, 9, 1);
  EXPECT_EQ(driver.TextOf(Tile(BTN::Season, "label_Desc.0")), "5 W – 1 L");
  EXPECT_TRUE(driver.IsShown("GameModeSelectUI(Clone)/go_EventGroup"));
  EXPECT_EQ(ChallengeManager::Inst().challengeSeason, 17);
}

TEST_F(Lobby, ANewSeasonWaitsForItsCountdown) {
  const std::pair<double, const char*> clocks[] = {{90000, "24:00"}, {3661, "01:01"}, {3.9, "Under a minute"}};
  for (auto [seconds, text] : clocks) {
    Answer(SeasonSeries::SeasonEnd, seconds);
    EXPECT_EQ(driver.TextOf("label_SeasonTimeValue"), text);
  }
  EXPECT_EQ(SeasonManager::Inst().lobbyInfo.remainTime, 3);
  driver.Tap(Tile(BTN::Season));
  EXPECT_TRUE(driver.Sees("can't start a new season"));
  MessageUI::Break();
  driver.Wait(3);
  EXPECT_FALSE(driver.IsShown("go_SeasonTimeGroup"));
  driver.Tap(Tile(BTN::Season));
  EXPECT_EQ(AppScene::sceneType(), SeasonScene);
}

TEST_F(Lobby, TheClubWarIsMarkedWhileTheUsersClubTakesPart) {
  Answer(SeasonSeries::SeasonEnd, 5000, 0, 1);
  EXPECT_FALSE(driver.IsShown("go_ClubWarEvent"));
  Club::ClubWar& war = ClubManager::Inst().clubWarInfo;
  war.warEnterInfo.SetEnterInfo(1);
  war.warBaseInfo.SetClubWarBaseInfo(1, 0, 600);
  RefreshUI::Action(RefreshType::Club_WarEvent);
  EXPECT_TRUE(driver.IsShown("go_ClubWarEvent"));
  EXPECT_TRUE(driver.IsShown(Tile(BTN::VersusAction, "label_SubDesc")));
  EXPECT_FALSE(driver.IsShown(Tile(BTN::VersusSimul, "label_SubDesc")));
  SavePictures("lobby-waiting");
}

TEST_F(Lobby, ItemsEndTheWaitForANewSeasonAndARefusalSaysWhy) {
  auto lift = [&](auto... body) {
    RefreshUI::Action(RefreshType::Season_Remove_Limit);
    EXPECT_TRUE(wire.TakeBytes(R_SEASON_REMOVE_LIMIT).empty());
    wire.Receive(A_SEASON_REMOVE_LIMIT, body...);
    driver.Frames(2);
  };
  Answer(SeasonSeries::SeasonEnd, 5000);
  const std::tuple<int, const char*, SceneType> refusals[] = {
      {3, "Go to the shop?", GameModeScene}, {7, "Error 7", GameModeScene}, {1, "aren't waiting", MainMenuScene}};
  for (auto [code, text, scene] : refusals) {
    lift(u8(code));
    EXPECT_TRUE(driver.Sees(text)) << code;
    EXPECT_EQ(AppScene::sceneType(), scene);
    EXPECT_TRUE(SeasonManager::Inst().lobbyInfo.isWaitingForNewSeason());
  }

  Enter();
  ItemManager::Inst().AddItem(77001, 208, 5, false, 0, 0);
  lift(u8{0}, 0, 2, 77001, 0);
  EXPECT_EQ(AppScene::sceneType(), SeasonScene);
  EXPECT_FALSE(SeasonManager::Inst().lobbyInfo.isInitialzed);
  EXPECT_EQ(ItemManager::Inst().GetItemByUniqueID(77001)->nStackCount, 3);
}

}  // namespace
