#include "app/frame/Config.h"
#include "engine/draw/DirectionalLight.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/Screenshot.h"
#include "engine/layout/Template.h"
#include "engine/physics/Collider.h"
#include "match/camera/CameraSetter.h"
#include "match/physics/Attribute.h"
#include "match/physics/Layers.h"
#include "match/stadium/StadiumManager.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"

using GameSetting::GrapicQuality;
using testing::IsEmpty;

namespace {

constexpr int kOpenPark = 1, kDome = 5;

Vec3 Towards(float bearing, float distance, float height) {
  return AngleAxis(bearing, kAxisUp) * kAxisForward * distance + kAxisUp * height;
}

class StadiumTest : public GameTest {
 protected:
  StadiumTest() { world = Instantiate(LoadTemplate("Match/GamePlayWorld")); }
  ~StadiumTest() override { GameSetting::gQuality = GrapicQuality::Middle; }

  void Load(int id, GrapicQuality quality = GrapicQuality::High) {
    GameSetting::gQuality = quality;
    manager.Reset();
    manager.devStadiumID = id;
    manager.Initialize(true);
  }

  void SetTime(StadiumDayNightState state, float blend) {
    manager.SetDayNightState(state, true);
    manager.SetDayNight(blend);
  }

  MeshRenderer& Part(std::string_view name) { return *manager.stadium->Find<MeshRenderer>(name); }
  DirectionalLight& light() { return *world->GetInChildren<DirectionalLight>(); }

  /// Returns what a ball hits first on its way from one point to the other, and where.
  static std::pair<MeshAttribute, Vec3> Meets(Vec3 from, Vec3 to) {
    int layers = PhysicsUtil::MakeLayer(SceneLayer::VisCollision, SceneLayer::InvCollision, SceneLayer::Floor);
    std::optional<RayHit> hit = Physics::Raycast(from, to, layers);
    if (!hit) return {MeshAttribute::Max, to};
    return {hit->collider->object().Get<Attribute>()->m_MeshAttrib, hit->point};
  }

  Ref<Object> world;
  StadiumManager manager;
};

TEST_F(StadiumTest, EveryParkHasAWallAllRoundAndIsAsLargeAsItsRowSays) {
  using enum MeshAttribute;
  for (const StadiumData& park : StadiumTBL::Rows()) {
    SCOPED_TRACE(park.resource);
    Load(park.uID);
    for (float bearing = -179.9f; bearing < 180; bearing += 0.7f) {
      Vec3 low = kAxisUp * 0.3f, high = kAxisUp * 40.f;
      EXPECT_THAT(Meets(low, Towards(bearing, 140, low.y)).first, testing::AnyOf(FS_Fence, HD_Cement)) << bearing;
      EXPECT_EQ(Meets(high, Towards(bearing, 140, high.y)).first == HR_HomerunChecker, std::abs(bearing) < 45)
          << bearing;
    }
    for (auto [bearing, distance] : {std::pair(-44.9f, park.penceL), {0.1f, park.penceC}, {44.9f, park.penceR}}) {
      auto [below, foot] = Meets(kAxisUp * (park.length - 0.1f), Towards(bearing, 140, park.length - 0.1f));
      EXPECT_EQ(below, FS_Fence);
      EXPECT_NEAR(Magnitude(Flat(foot)), distance, 1);
      EXPECT_EQ(Meets(kAxisUp * (park.length + 0.1f), Towards(bearing, 140, park.length + 0.1f)).first,
                HR_HomerunChecker);
    }
    EXPECT_EQ(Meets(Towards(20, 128, 30), Towards(20, 128, 0)).first, HD_Stand);
    EXPECT_EQ(Meets(Towards(20, 60, 30), Towards(20, 60, -1)).first, Max);
    EXPECT_NEAR(Meets({0.1f, 5, 18.4f}, {0.1f, -1, 18.4f}).second.y, 0.23f, 0.005f);
  }
}

TEST_F(StadiumTest, NoParkMissesAFileAtAnyQuality) {
  Log::Capture log;
  for (const StadiumData& park : StadiumTBL::Rows()) {
    for (auto quality : {GrapicQuality::High, GrapicQuality::Middle, GrapicQuality::Low}) Load(park.uID, quality);
    for (const std::string& path : {park.HRFlashPath, park.HRFirePath, park.displayPath, park.timePath}) {
      EXPECT_TRUE(path == "0" || LoadTemplate(path)) << path;
    }
  }
  EXPECT_THAT(log.lines, IsEmpty());
}

TEST_F(StadiumTest, TheLightGoesFromDayThroughSunsetToNight) {
  using enum StadiumDayNightState;
  Load(kOpenPark);
  const StadiumLightConfigData& rows = *StadiumLightTBL::GetData(kOpenPark);
  struct Case {
    StadiumDayNightState state;
    float blend, lampBlend;
    bool hasGlare;
    const char* sky;
    float shadow;
  };
  float day = rows.dayData->shadowStrength, sunset = rows.sunsetData->shadowStrength;
  for (Case c :
       {Case{Day, 0, 0, false, "SkyBox0_0", day}, Case{Day, 0.5f, 0.25f, false, "SkyBox0_0", (day + sunset) / 2},
        Case{Day, 1, 0.5f, true, "SkyBox0_0", sunset}, Case{Night, 0, 0.5f, true, "SkyBox1_0", sunset},
        Case{Night, 1, 1, true, "SkyBox1_0", rows.nightData->shadowStrength}}) {
    SetTime(c.state, c.blend);
    EXPECT_EQ(Part("WORLD_SKY_BOX").materials.at(0)->name, c.sky);
    EXPECT_EQ(Part("WORLD_SKY_BOX").materials.at(2)->GetFloat("_Blend"), c.blend);
    EXPECT_EQ(Part("TOWERS").materials.at(1)->GetFloat("_Blend"), c.lampBlend);
    EXPECT_EQ(Part("LIGHT_RAY").enabled(), c.hasGlare);
    EXPECT_NEAR(light().shadowStrength, c.shadow, 1e-5f);
  }
  // The decks share a material but have colours of their own. The loaded model stays unchanged for the next match.
  EXPECT_LT(Part("UPPER_DECK").materials[0]->color().r, Part("LOWER_DECK").materials[0]->color().r);
  EXPECT_EQ(LoadTemplate("Stadium/HAR/Prefab/stadium_HAR")->Find<MeshRenderer>("UPPER_DECK")->materials[0]->color(),
            Color::White());
}

TEST_F(StadiumTest, DomesAreAlwaysLitForNightAndLowQualityParksForDay) {
  Load(kDome);
  SetTime(StadiumDayNightState::Day, 0.3f);
  EXPECT_TRUE(manager.isNightState());
  EXPECT_EQ(light().color, StadiumLightTBL::GetData(kDome)->nightData->lightColorData);

  Load(kOpenPark, GrapicQuality::Low);
  SetTime(StadiumDayNightState::Night, 1);
  EXPECT_EQ(manager.currBlendValue, 0);
  EXPECT_EQ(Part("WORLD_SKY_BOX").materials.at(1)->name, "SkyBox0_1_l");
  EXPECT_EQ(world->Find("[Stadium]")->childCount(), 1) << "no lens flares";
}

TEST_F(StadiumTest, AnUnknownOrDamagedParkGivesWayToTheDefault) {
  Config::ProjectType before = std::exchange(Config::project, Config::ProjectType::QSL);
  Resources::Override("Stadium/EMB/Prefab/stadium_EMB.glb", "glTF and nothing more");
  for (int id : {999, 2}) {
    Log::Capture log;
    Load(id);
    EXPECT_TRUE(log.Has(Format("Not Found Stadium stadium ID ({0})", id)));
    EXPECT_EQ(manager.GetStadiumName(), "HAR");
    EXPECT_TRUE(manager.stadium);
  }
  Resources::ClearOverrides();
  Config::project = before;
}

TEST_F(StadiumTest, AColourTableThatEndsTooSoonIsNotLoaded) {
  Log::Capture log;
  std::string colour = "a,b,1,2,3,4,5,6,7,8,9,10,11,12\n";
  EXPECT_TRUE(TableText(StadiumOptionColorTBL::Inst(), "1\n0\n1\n" + colour + "0\nnot read").isLoaded);
  EXPECT_FALSE(TableText(StadiumOptionColorTBL::Inst(), "1\n0\n2\n" + colour).isLoaded);
}

TEST_F(StadiumTest, PicturesOfAllParks) {
  const char* folder = std::getenv("PICTURES");
  if (!folder) GTEST_SKIP() << "set PICTURES to a folder";
  SceneCamera& camera = *SceneCamera::Main();
  Match::CameraSetter setter;
  setter.Initialize(camera, CameraLevel::_All);
  for (const StadiumData& park : StadiumTBL::Rows()) {
    Load(park.uID);
    for (auto [state, blend] :
         {std::pair(StadiumDayNightState::Day, 0), {StadiumDayNightState::Day, 1}, {StadiumDayNightState::Night, 1}}) {
      SetTime(state, blend);
      setter.ApplyCamera(camera, blend ? CameraType::Batter_View_01 : CameraType::SingleAIPlayCamera, false);
      Screenshot(Format("{0}/park-{1}-{2}{3}.png", folder, park.icon, state, blend));
    }
  }
}

}  // namespace
