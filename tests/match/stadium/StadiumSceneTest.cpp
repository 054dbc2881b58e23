#include "cards/PlayerBase.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/SceneList.h"
#include "engine/ui/Label.h"
#include "match/actors/Player.h"
#include "match/camera/GameCamera.h"
#include "match/core/Team.h"
#include "match/stadium/StadiumDisplayUI.h"
#include "match/stadium/StadiumLineScore.h"
#include "match/stadium/StadiumManager.h"
#include "match/stadium/tables/StadiumConfigTBL.h"
#include "modes/season/SeasonManager.h"
#include "tests/support/match/MatchScene.h"

namespace {

class StadiumSceneTest : public MatchScene {
 protected:
  StadiumSceneTest() { Start(Match::PlayModuleType::SingleView); }

  /// Saves a picture of the scoreboard, taken by a camera that nothing else moves.
  void SaveScoreboard(std::string_view name) {
    Ref<SceneCamera> camera = Object::Create("Camera")->Add<SceneCamera>();
    camera->object().SetPosition({0, 22, 90});
    SaveFrame(name);
    Destroy(Ref<Object>(camera->object()));
  }
};

TEST_F(StadiumSceneTest, TheScoreboardShowsTheBatterTheRunsAndAGrandSlam) {
  StadiumDisplayUI& display = *match().stadiumMgr.stadium->GetInChildren<StadiumDisplayUI>();
  EXPECT_FALSE(display.infoGroup->activeInHierarchy());
  match().EditInfo().AddScore(3);
  PlayUntil(StateType::BatterAdmission);
  EXPECT_TRUE(display.infoGroup->activeInHierarchy() && display.playerPhoto);
  EXPECT_EQ(display.playerLastName->text(), match().attackTeam->curBatter()->playerBase->lastName());
  std::string line;
  for (const Ref<Label>& cell : display.lineScore->away->GetAllInChildren<Label>()) line += cell->text() + "|";
  EXPECT_THAT(line, testing::EndsWith("|3|||||||||3|0|0|"));
  SaveScoreboard("scoreboard-batter");

  match().EditInfo().turnResult = Match::TurnResult::Grandslam;
  display.OnEnter(StateType::HomeRun);
  EXPECT_TRUE(display.effGS->activeInHierarchy());
  EXPECT_FALSE(display.effHR->activeInHierarchy() || display.infoGroup->activeInHierarchy());
  SaveScoreboard("scoreboard-grand-slam");
  display.OnEnter(StateType::TurnEnd);
  EXPECT_FALSE(display.effGS->activeInHierarchy());
}

TEST_F(StadiumSceneTest, NightFallsWithTheInnings) {
  StadiumManager& stadium = match().stadiumMgr;
  EXPECT_FALSE(stadium.stadium->Find("POST_OBJ_01")->activeSelf());
  for (auto [inning, row, isNight] : {std::tuple(4, 4, false), {5, 5, true}, {11, 9, true}}) {
    match().EditInfo().SetInning(inning);
    match().EditInfo().SetInningType(Match::InningType::Bottom);
    stadium.SetInningDayNight(inning);
    EXPECT_EQ(stadium.isNightState(), isNight);
    EXPECT_EQ(stadium.currBlendValue, StadiumConfigTBL::GetBlendingData(row)->inningBot);
    EXPECT_EQ(World::Inst().Find("LensFlare_Night(Clone)")->activeSelf(), isNight);
    EXPECT_EQ(World::Inst().Find("LensFlare_Day(Clone)")->activeSelf(), !isNight);
  }
}

TEST_F(StadiumSceneTest, BuntingHangsInEveryModeDuringTheSeasonsPostSeason) {
  SeasonManager::Inst().Reset(SeasonSeries::PostSeason_C, 0, SeasonMatchStatus::Waiting);
  Start(Match::PlayModuleType::SingleView);
  EXPECT_TRUE(match().stadiumMgr.stadium->Find("POST_OBJ_01")->activeSelf());
}

TEST_F(StadiumSceneTest, FansWearDifferentColoursAndStandUpForTheirTeam) {
  MeshRenderer& block = *match().stadiumMgr.stadium->Find<MeshRenderer>("FANS_01");
  std::set<uint32_t> shirts;
  for (const Mesh::Vertex& corner : block.mesh->vertices) shirts.insert(corner.color & 0xFFFFFF);
  EXPECT_GE(shirts.size(), 8u);

  auto property = [&](std::string_view name) { return block.materials.at(0)->GetFloat(name); };
  float before = property("_Seconds");
  EXPECT_EQ(property("_Cheer"), 0);
  PlayUntil([&] { return property("_Cheer") > 0.4f; });
  EXPECT_GT(property("_Seconds"), before + 1);
}

TEST_F(StadiumSceneTest, NoCameraShowsMoreThanAPhoneCanDraw) {
  PlayUntil(StateType::PitchAndSteal);
  SceneList list;
  for (int number = 1; number < ToInt(CameraType::Max); ++number) {
    SCOPED_TRACE(NameOf(CameraType(number)));
    match().gameCamera.ActiveCamera(CameraType(number));
    list.Build(*SceneCamera::Main());
    EXPECT_LE(Count(list.batches()), 150);
    EXPECT_LE(list.triangleCount(), 250000);
    SaveFrame(Format("camera-{0:000}-{1}", number, CameraType(number)));
  }
}

}  // namespace
