/*
 * Drives the match camera directly and checks its tables, view buttons, aim, lens and shake. Most
 * tests do not play the game: they choose a camera, move the ball or change a setting, run fixed
 * steps by hand and compare the outcome. The fixture builds one game and keeps references to its
 * camera and ball. Only the last test plays that game through, to save pictures, and it is skipped
 * unless a folder is given.
 */
#include "engine/Frame.h"
#include "engine/draw/Screenshot.h"
#include "engine/services/Preferences.h"
#include "engine/ui/ClipPlayer.h"
#include "league/GameGlobal.h"
#include "match/physics/BallManager.h"
#include "match/presentation/tables/IngameDirectionConditionTBL.h"
#include "tests/match/camera/Picture.h"
#include "tests/support/GameTest.h"
#include "tests/support/Tables.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"

using enum CameraType;

namespace {

class GameCameraTest : public GameTest {
 protected:
  // The view buttons store their choice in the preferences, which would otherwise carry over into
  // the next test.
  ~GameCameraTest() override { Preferences::DeleteAll(); }

  void Step(float seconds) {
    // The count is rounded so that a quotient just below a whole number does not lose a step; with
    // a fixedDelta of 0.02, one second is 50 steps.
    for (int step = 0; step < RoundToInt(seconds / Time::fixedDelta); ++step) camera.UpdateFixedStep();
  }
  float fov() const { return camera.camera()->fieldOfView; }

  // Must stay above camera and ball, which bind to parts of it when the fixture is built.
  PlayedGame game{LeagueGame::Scheduled(0), 1};
  Match::GameCamera& camera = game.match().gameCamera;
  Object& ball = *game.match().ballMgr.ballObject;
};

TEST_F(GameCameraTest, TheTablesLackNoCameraClipOrCutscene) {
  for (int number = 1; number < ToInt(Max); ++number) {
    EXPECT_TRUE(camera.cameraSetter.GetCameraData(CameraType(number))) << NameOf(CameraType(number));
  }
  for (const CameraData& row : CameraDataTBL::Rows()) {
    // A row may do without a clip, but a clip that it names has to be on the camera's player.
    EXPECT_TRUE(row.animationClip.empty() || camera.goCamera->Get<ClipPlayer>()->GetClip(row.animationClip))
        << row.name;
  }
  for (int number = 1; number < ToInt(IngameDirectionType::Max); ++number) {
    EXPECT_TRUE(IngameDirectionConditionTBL::GetData(IngameDirectionType(number)))
        << NameOf(IngameDirectionType(number));
  }
}

TEST_F(GameCameraTest, TwoBattersInARowAreIntroducedFromDifferentPlaces) {
  auto cut = [&] {
    camera.cameraSetter.ApplyCamera(*camera.camera(), Batter_come_R, false);
    return camera.goCamera->position();
  };
  for (int batter = 0; batter < 40; ++batter) EXPECT_GT(Distance(cut(), cut()), 2);
}

TEST_F(GameCameraTest, TheButtonGoesThroughAllViewsAndTheLastOneIsRemembered) {
  // Each stored number belongs to another group of cameras, so the camera has to fall back to the
  // first view of the right group.
  Preferences::SetInt("BatterCameraNumber", ToInt(Pitcher_View_01));
  Preferences::SetInt("ViewCameraNumber", ToInt(AutoPlayCamera_01));
  camera.Initialize();
  camera.ActiveBatterCamera(false);
  EXPECT_EQ(camera.cameraType, Batter_View_01);
  for (CameraType next : {Batter_View_02, Batter_View_03, Batter_View_04, Batter_View_01}) {
    EXPECT_EQ(camera.NextBatterCamera(false), next);
  }
  for (int view = 1; view <= 11; ++view) {
    // The remainder wraps the views round: the tenth press gives the first view plus 10, the
    // eleventh the first view again.
    EXPECT_EQ(ToInt(camera.NextViewCamera()), ToInt(AutoPlayCamera_01) + view % 11);
    EXPECT_EQ(camera.curCameraNO, view % 11);
  }
  camera.NextPitcherCamera();
  camera.Initialize();
  EXPECT_EQ(camera.curPitcherCamera, Pitcher_View_02);
}

TEST_F(GameCameraTest, ACameraIsMirroredForLeftHandersAndStaysWhileLocked) {
  camera.ActiveCamera(Batter_View_04, true);
  // A copy, because the row is still compared after further cameras have been requested.
  const CameraData row = *camera.cameraSetter.curCameraData;
  EXPECT_EQ(camera.goCamera->position(), row.position * Vec3(-1, 1, 1));
  EXPECT_NEAR(DeltaAngle(camera.goCamera->angles().y, -row.rotation.y), 0, 0.01);

  camera.ActiveCamera(Batter_View_04, false, ball);
  camera.SetLock(true);
  camera.ActiveCamera(TraceCamera_02, false, ball);
  // The camera still stands at the mirrored x and has no target, although both later calls passed
  // false and the ball.
  EXPECT_EQ(camera.goCamera->position().x, -row.position.x);
  EXPECT_FALSE(camera.goTarget);
}

TEST_F(GameCameraTest, TheLensNarrowsAsTheBallGoesOut) {
  camera.ActiveCamera(TraceCamera_02, false, ball);
  for (auto [distance, lens] : {std::pair(5.f, 10.f), {54.f, 6.5f}, {110.f, 3.f}}) {
    ball.SetPosition({0, 3, distance});
    Step(4);
    EXPECT_NEAR(fov(), lens, 0.01);
    EXPECT_NEAR(Distance(camera.targetPos, {0, 0.9f, distance}), 0, 0.01);
  }

  camera.ActiveCamera(Batter_View_01);
  camera.SetTarget(ball, true);
  float before = fov();
  // The ball is now about 76 degrees above the camera, so the tilt has to stop at its limit.
  ball.SetPosition(camera.goCamera->position() + Vec3(0, 40, 10));
  Step(2);
  EXPECT_NEAR(DeltaAngle(camera.goCamera->angles().x, 0), GameGlobal::limitAngleX, 0.01);
  EXPECT_EQ(fov(), before);
}

TEST_F(GameCameraTest, AHighFlyStaysInThePictureAndTheLensClosesAsItFalls) {
  BallManager& balls = game.match().ballMgr;
  game.match().EditInfo().hitResult = Match::HitResult::Homerun;
  balls.SetBallType(BallType::HitBall);
  ASSERT_TRUE(balls.ballPhysics.Throw({0, 1, 0}, {0.5f, 0, 1}, 55, 5, false));
  camera.ActiveCamera(TraceCamera_02, false, ball);
  for (float time = 0.3f; time < balls.ballPhysics.GetImpactTime(0); time += Time::fixedDelta) {
    // The flight is set to a moment before the camera steps, so that the camera follows the same
    // position that is checked below.
    balls.ballPhysics.SetActionTime(time);
    camera.UpdateFixedStep();
    ASSERT_TRUE(IsSeen(balls.ballPhysics.GetPosition())) << time;
  }
  EXPECT_GT(balls.ballPhysics.GetImpactTime(0), 4);
  EXPECT_LT(fov(), GameGlobal::fovDefenseMax);
}

TEST_F(GameCameraTest, AShakeEndsWithTheLensThatItBeganWith) {
  camera.ActiveCamera(Pitcher_View_01);
  float before = fov();
  camera.Shake();
  Step(0.08f);
  EXPECT_NEAR(fov(), before + 1.4f, 0.01);
  // The second shake starts while the lens is still 1.4 wider. Taking that as the starting value
  // would leave the lens too wide at the end.
  camera.Shake();
  Step(1);
  EXPECT_EQ(fov(), before);
}

TEST_F(GameCameraTest, ANewerTableIsRefused) {
  EXPECT_FALSE(TableText(CameraDataTBL::Inst(), "Ver.2\n").isLoaded);
  EXPECT_TRUE(game.log.Has("data version(2) error!"));
}

TEST_F(GameCameraTest, PicturesOfEveryShotOfAGame) {
  const char* folder = std::getenv("PICTURES");
  if (!folder) GTEST_SKIP() << "set PICTURES to a folder";
  std::set<std::string> taken;
  game.onFrame = [&] {
    // Whole seconds are capped at 2, so a camera type gets at most three pictures: 0.4 s gives 0,
    // 1.7 s gives 1 and 5.2 s gives 2.
    std::string name =
        Format("{0}/shot-{1}-{2}.png", folder, camera.cameraType, std::min(TruncToInt(camera.curCamTime), 2));
    // The time is tested first, so that a name is not used up before its picture may be taken.
    if (camera.curCamTime > 0.3f && taken.insert(name).second) Screenshot(name);
  };
  EXPECT_TRUE(game.PlayToEnd()) << game.trouble;
}

}  // namespace
