#include "app/frame/AppScene.h"
#include "engine/ui/ScrollView.h"
#include "social/missions/scene/MissionSubSceneType.h"
#include "social/trophies/TrophyMessages.h"
#include "social/trophies/TrophyRewardResultBoxUI.h"
#include "social/trophies/TrophyRoomBoxUI.h"
#include "social/trophies/TrophyRoomUI.h"
#include "standin/trophies/Trophies.h"
#include "tests/support/Road.h"
#include "tests/support/Wire.h"

namespace {

// The series trophy at its four levels, and the MVP's at the first.
constexpr int kSeries = 1, kProSeries = 6, kWorldSeries = 11, kSpecialSeries = 16, kMvp = 2, kUnknown = 999;

class TrophyTest : public GameTest {
 protected:
  TrophyTest() { room.Initialize(); }
  ~TrophyTest() override { room.Destroy(); }

  TrophyRoomManager& room = TrophyRoomManager::Inst();
};

TEST_F(TrophyTest, ARecipeTakesTheFittingTrophyThatIsEasiestToWin) {
  for (int uid : {kUnknown, kSpecialSeries, kMvp, kWorldSeries, kSeries}) room.AddTrophyData(uid, 2);
  room.SetTrophyInfo(kProSeries, 4, 9);
  room.SortTrophyRoomData();
  EXPECT_EQ(room.GetValidTrophyUID(kSeries), kSeries);
  EXPECT_EQ(room.GetValidTrophyUID(kProSeries), kWorldSeries) << "he has none of those left";
  EXPECT_EQ(room.GetValidTrophyUID(kUnknown), 0);
  EXPECT_TRUE((TrophyMaterial{kWorldSeries, 2}.bRegister()));

  room.RemoveTrophyData(kWorldSeries, 1);
  EXPECT_FALSE((TrophyMaterial{kWorldSeries, 2}.bRegister()));
  EXPECT_EQ(room.Held(kWorldSeries).totalCount, 2);
  room.RemoveTrophyData(kWorldSeries, 5);
  EXPECT_FALSE(room.GetTrophyData(kWorldSeries));
  EXPECT_EQ(room.GetValidTrophyUID(kProSeries), kSpecialSeries);
}

TEST_F(TrophyTest, AnAwardIsShownOnceAndListsEachTrophyOnce) {
  room.AddTrophyData({kSeries, 1, 4, 20});
  for (int uid : {kSeries, kMvp, kSeries, kMvp}) room.AddTrophyDataForReward(uid, 2);
  EXPECT_EQ(room.Held(kSeries).totalCount, 8);
  TrophyRewardResultBoxUI::OpenTrophyResultBox();
  driver.Wait(0.5f);
  SavePictures("trophy-reward");
  EXPECT_EQ(driver.Get<ScrollView>("sv")->content()->childCount(), 2);
  EXPECT_TRUE(driver.Sees("x 5") && driver.Sees("x 4") && driver.Sees("20"));
  driver.Tap("Btn_Ok");
  TrophyRewardResultBoxUI::OpenTrophyResultBox();
  EXPECT_FALSE(driver.IsShown("TrophyRewardResultBoxUI"));
}

TEST_F(TrophyTest, RanksArriveWithoutChangingWhichTrophiesTheUserHas) {
  Wire wire;
  room.AddTrophyData(kSeries, 3);
  PacketRead cutShort = Body(uint8_t{2}, kSeries, 9, 99, kMvp);
  EXPECT_ANY_THROW(Net::GProtocol::OnRecv_A_TROPHY_INFO(cutShort));
  EXPECT_EQ(room.Held(kSeries).rank, 0);

  PacketRead whole = Body(uint8_t{2}, kSeries, 7, 12, kMvp, 0, 0);
  Net::GProtocol::OnRecv_A_TROPHY_INFO(whole);
  auto [uid, stack, total, rank] = room.Held(kSeries);
  EXPECT_EQ(std::tuple(stack, total, rank), std::tuple(3, 12, 7));
  EXPECT_FALSE(room.GetTrophyData(kMvp));
}

TEST_F(TrophyTest, TheRankingIsSortedAndLeavesOutUsersWithoutATeam) {
  Wire wire;
  room.AddTrophyData({kSeries, 1, 1, 21});
  TrophyRoomBoxUI::Open(kSeries, {{kSeries, 3, 5, 13, 0, "Lost", 200},
                                  {kSeries, 2, 9, 12, 0, "Nobody", 0},
                                  {kSeries, 1, 1200, 11, 0, "[FF0000]Red", 2}});
  driver.Wait(0.5f);
  EXPECT_FALSE(driver.IsShown("go_TopRank"));
  EXPECT_EQ(driver.Get<ScrollView>("sv")->content()->childCount(), 2);
  EXPECT_TRUE(driver.Sees("[FF0000]Red") && driver.Sees("1,200") && driver.Sees("-"));
  driver.Tap("sv/Btn_Lineup");
  EXPECT_EQ(wire.TakeBytes(PROTOCOL_TYPE::R_USER_LINEUP), BodyBytes(uint8_t{0}, 11));
  EXPECT_FALSE(driver.IsShown("TrophyRoomBoxUI"));

  TrophyRoomBoxUI::Open(0, {});
  EXPECT_TRUE(driver.Sees("The ranking is not available yet.") && !driver.IsShown("TrophyRoomBoxUI"));
}

using TrophyRoad = Road;

TEST_F(TrophyRoad, TheRoomShowsWhatTheServerKeepsPageByPage) {
  SignIn();
  int held = TrophyRoomManager::Inst().Held(kSeries).stackCount;
  EXPECT_EQ(held, peers.user.Of<StandIn::Trophies>().won.at(kSeries).stack);
  AppScene::Load(SceneType::MissionScene, ToInt(MissionSubSceneType::TrophyRoom));
  UntilScene(SceneType::MissionScene);
  UntilAnswered();
  Frames(30);
  SavePictures("trophy-room");
  EXPECT_GT(TrophyRoomManager::Inst().Held(kSeries).rank, 0);
  EXPECT_FALSE(driver.IsShown("go_LeftArrow"));

  driver.Tap("lstTrophyItem.0");
  UntilAnswered();
  Frames(30);
  SavePictures("trophy-box");
  EXPECT_EQ(driver.TextOf("trophyDetailUI/label_Total"), std::to_string(held));
  EXPECT_EQ(driver.TextOf("trophyRankUI/label_Rank"), "1");
  driver.Back();

  Ref<TrophyRoomUI> shelves = driver.Get<TrophyRoomUI>("TrophyRoomUI");
  shelves->ApplyPage(0);
  driver.Drag("lstTrophyItem.2", {-200, 0});
  Frames(60);
  EXPECT_EQ(shelves->currPage, 2);
  driver.Tap("go_RightArrow");
  Frames(60);
  SavePictures("trophy-last-page");
  EXPECT_EQ(shelves->currPage, 3);
  EXPECT_FALSE(driver.IsShown("go_RightArrow"));

  driver.Back();
  Frames(40);
  EXPECT_TRUE(driver.IsShown("MissionLobbyUI"));
  driver.Back();
  UntilScene(SceneType::MainMenuScene);
}

}  // namespace
