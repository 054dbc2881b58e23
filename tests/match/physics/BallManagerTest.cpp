/*
 * Checks the flight of pitches, hits and throws in `BallManager`, and the camera path that is
 * built from spline points. Pitches are compared with one fixed release point and one target, by
 * the path that `Pitch` returns and by `splineZeroPos`, which the same call updates. Hits and
 * throws are launched first and then moved on with `Run`.
 */
#include "cards/tables/PlayerDefinePitchTBL.h"
#include "match/camera/SmoothLookAt.h"
#include "match/core/GameInfo.h"
#include "match/physics/BSpline.h"
#include "match/physics/BallManager.h"
#include "match/physics/tables/BallDataTBL.h"
#include "tests/support/Tables.h"
#include "tests/support/TestPark.h"
#include "tests/support/engine/EngineTest.h"

namespace {

const Vec3 kRelease{-0.55f, 1.85f, 16.9f}, kTarget{0.2f, 0.6f, 0};

class BallManagerTest : public EngineTest {
 protected:
  BallManagerTest() {
    LoadTables();
    TestPark::Build();
    ball.Initialize();
  }
  const Spline& Pitch(int id, bool isComputer) {
    return ball.BuildSplinePoint(*BallDataTBL::GetBallData(id, isComputer), 0.6f, kRelease, kTarget, isComputer, 70);
  }
  // Goes in whole fixed steps, so a time that is no multiple of the step is rounded up.
  void Run(float seconds) {
    for (; seconds > 0; seconds -= Time::fixedDelta) {
      ball.FixedUpdate();
      ball.Update();
    }
  }

  BallManager ball;
};

TEST_F(BallManagerTest, EveryPitchOfTheComputerGoesFromTheHandThroughItsTarget) {
  for (const PlayerDefinePitch& pitch : PlayerDefinePitchTBL::Rows()) {
    SCOPED_TRACE(pitch.korName);
    const Spline& path = Pitch(pitch.uID, true);
    EXPECT_LT(Distance(path.FindPosition(0), kRelease), 0.12f);
    EXPECT_LT(glm::distance(ball.splineZeroPos, Vec2(kTarget)), 0.02f);
    EXPECT_LT(path.FindPosition(1).z, -1);
    // From the release at z = 16.9 to beyond -1 is about 18 m, or 0.18 m for each of a hundred
    // steps on average. The limit of 0.3 m leaves room for uneven steps but catches a jump, and
    // the sign of z catches a loop.
    for (float at = 0; at < 0.98f; at += 0.01f) {
      Vec3 step = path.FindPosition(at + 0.01f) - path.FindPosition(at);
      ASSERT_LT(step.z, 0) << at;
      ASSERT_LT(Magnitude(step), 0.3f) << at;
    }
  }
}

TEST_F(BallManagerTest, AUsersSliderBreaksDownAndToThePitchersGloveSide) {
  Pitch(4, false);
  EXPECT_THAT(ball.splineZeroPos.x - kTarget.x, testing::FloatNear(0.1f, 0.05f));
  EXPECT_LT(ball.splineZeroPos.y, kTarget.y - 0.02f);
  // This pitch must break by the same 0.1 m to the opposite side.
  Pitch(104, false);
  EXPECT_THAT(ball.splineZeroPos.x - kTarget.x, testing::FloatNear(-0.1f, 0.05f));
}

TEST_F(BallManagerTest, TheArrowsPointToTheSideWhereThePitchBreaks) {
  for (const PlayerDefinePitch& pitch : PlayerDefinePitchTBL::Rows()) {
    SCOPED_TRACE(pitch.korName + Format(" {0}", pitch.uID));
    Pitch(pitch.uID, false);
    // `pitchTurn` counts eight directions clockwise, from 1 at the top.
    const int side = pitch.pitchTurn == 1 || pitch.pitchTurn == 5 ? 0 : pitch.pitchTurn < 5 ? 1 : -1;
    // Turn 3 gives side 1, so the ball has to cross z = 0 at least 0.01 m to the smaller x of the
    // target. Turn 7 gives -1 and asks for the larger x; 1 and 5 are straight up and down, so
    // nothing is asked sideways.
    const float toHisRight = kTarget.x - ball.splineZeroPos.x;
    EXPECT_TRUE(side == 0 || toHisRight * side > 0.01f) << toHisRight;
  }
}

TEST_F(BallManagerTest, APlannedPitchStaysInTheHandAndAThrownOneMovesUntilItsEnd) {
  Ref<Object> hand = Object::Create("Hand");
  // The doubled scale would show in the ball's world scale if the ball simply inherited it.
  hand->localScale = Vec3(2);
  ball.CatchTheBall(hand);
  ball.BuildSplinePoint_Sample(*BallDataTBL::GetBallData(1, true), 0, kRelease, kTarget);
  EXPECT_EQ(ball.ballObject->parent(), hand);
  EXPECT_FLOAT_EQ(ball.ballObject->scale().x, 1.2f);

  const Spline& path = Pitch(1, true);
  ball.UpdateBallLocation(0.3f, 0.6f);
  // 0.3 of 0.6 seconds is half of the flight, hence the position at 0.5.
  EXPECT_LT(Distance(ball.GetBallPos(), path.FindPosition(0.5f)), 0.001f);
  ball.UpdateBallLocation(0.7f, 0.6f);
  // An earlier time after the end must not bring the ball back onto its path.
  ball.UpdateBallLocation(0.1f, 0.6f);
  EXPECT_LT(ball.GetBallPos().z, -1);
}

TEST_F(BallManagerTest, MarksAFlyUntilItLands) {
  Ref<Object> marker = World::Inst().Find("BallPos");
  ball.OnHit({0, 1, 0}, {0, 1, 0});
  ball.MakeHitBall({.hitPos = {0, 1, 0}, .LHValue = 60, .LRValue = 10, .hitForce = 220});
  Run(2.2f);
  EXPECT_TRUE(marker->activeSelf());
  EXPECT_NEAR(marker->localScale.x, 4.4f, 0.1f);
  Run(2.5f);
  EXPECT_FALSE(marker->activeSelf());

  ball.MakeThrowBall({0, 1.5f, 0}, kAxisForward, 20, 1.74f, true);
  ball.SetDestroyTime(1.5f);
  Run(1.4f);
  EXPECT_EQ(ball.ballType, BallType::ThrowBall);
  Run(0.2f);
  EXPECT_FALSE(ball.ballObject->activeSelf());
}

TEST_F(BallManagerTest, ACameraRidesAPathThroughTheSceneAndKeepsItsEyeOnTheTarget) {
  Ref<BSpline> path = Object::Create("Path")->Add<BSpline>();
  for (float x : {0, 10, 20, 30}) {
    // Tried with 0, 1, 2 and 3 points, so a path has to refuse fewer than four.
    EXPECT_FALSE(path->Initialize());
    path->m_controlPoints.push_back(Object::Create("Point")->Add<BSplineControlPoint>());
    path->m_controlPoints.back()->object().localPosition = {x, 5, -x};
  }
  Ref<Object> camera = Object::Create("Camera"), follower = Object::Create("Follower");
  Ref<BSplineMover> mover = camera->Add<BSplineMover>();
  mover->m_MoveSpline = path;
  mover->m_RenderCamera = camera;
  mover->m_CameraTarget = follower;
  mover->fMoveTime = 1;
  follower->Add<SmoothLookAt>()->target = camera;

  // Four seconds for a move of one second, so the camera has arrived at the last point and has had
  // time to settle.
  for (int frame = 0; frame < 200; ++frame) World::Inst().Advance(0.02f);
  EXPECT_LT(Distance(camera->position(), {30, 5, -30}), 0.2f);
  // The follower stands at the origin, so the way from the camera to it is the negated camera
  // position, and the way back is the position itself.
  EXPECT_LT(Angle(camera->forward(), -camera->position()), 0.1f);
  EXPECT_LT(Angle(follower->forward(), camera->position()), 0.1f);
}

}  // namespace
