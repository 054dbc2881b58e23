/*
 * Checks the ball and angle maths against fixed figures and by round trip: a planner works out a
 * speed and an angle, a ball is launched with them, and its position at the planned time must
 * match.
 */
#include "match/physics/BallPhysics.h"
#include "match/physics/PhysicsUtil.h"
#include "match/physics/tables/SliceBattedBallTBL.h"
#include "tests/support/Tables.h"

namespace {

using namespace PhysicsUtil;

TEST(PhysicsUtil, AnglesTurnTheRightWay) {
  EXPECT_NEAR(XZNormalAngle(Vec3(0), {1, 0, 1}), 45, 0.001f);
  EXPECT_NEAR(GetAngleXZ({0, 0, 1}, {1, 0, 1}), -45, 0.001f);
  EXPECT_NEAR(RotateVectorToAngle({0, 3, 1}, 90).x, -1, 0.001f);

  struct Case {
    float start, end, left;
  };
  // With true, the result lies halfway along the turn from start to end through rising angles:
  // from 150 up to -100, which is 260, the middle is 205, or -155. Equal angles count as a full
  // turn, so 90 gives -90.
  for (auto [start, end, left] : {Case{90, 90, -90}, {-60, -20, -40}, {-170, 100, -35}, {150, -100, -155}}) {
    Quat from = AngleAxis(start, kAxisUp), to = AngleAxis(end, kAxisUp);
    EXPECT_LT(Distance(CalcMidRotPosition(from, to, true), AngleToXZNormal(left)), 0.001f) << start;
    EXPECT_LT(Distance(CalcMidRotPosition(from, to, false), -AngleToXZNormal(left)), 0.001f) << start;
  }
}

TEST(PhysicsUtil, APlannedLaunchArrivesWhenAndWhereItShould) {
  LoadTables();
  BallPhysics ball;
  float speed, degree;
  CalcDegreeAndVel_ByTime(-0.5f, 30, 1, speed, degree);
  // Throw takes speed times mass, while Hit below takes the bare speed. The planned height is a
  // difference: -0.5 from a start at 2 arrives at 1.5.
  ball.Throw({0, 2, 0}, kAxisForward, degree, speed * cfBallMass, false);
  EXPECT_LT(Distance(ball.GetPosition(1.f), {0, 1.5f, 30}), 0.01f);
  EXPECT_NEAR(CalcImpactTime(speed, degree, 2, 1.5f), 1, 0.001f);
  // A height the ball does not reach gives the largest float, not a negative time.
  EXPECT_EQ(CalcImpactTime(speed, degree, 2, 9), std::numeric_limits<float>::max());

  CalcDegreeAndVel_ByTime_HitBall(3, 100, 4, speed, degree);
  ball.Hit({0, 1, 0}, degree, 0, speed);
  EXPECT_LT(Distance(ball.GetPosition(4.f), {0, 4, 100}), 0.01f);

  Vec3 nearest;
  float time;
  ASSERT_TRUE(GetNearestPosition(ball, {7, 0, 50}, nearest, time));
  EXPECT_NEAR(time, 2, 0.001f);
  EXPECT_FALSE(GetNearestPosition(ball, Vec3(0), nearest, time));
}

TEST(PhysicsUtil, TheSliceDependsOnTheBattersSideAndTheForce) {
  TableText slice(SliceBattedBallTBL::Inst(),
                  "10,50,20,0,1,1,1,-40,0,40,0.5,0,1,300,200,100,1,1,1,200,100,0.6,300,200,0.2,400,300,0.4");
  EXPECT_FLOAT_EQ(CalculateHitBallSliceValue(20, -20, 200, false), 2.5f);
  EXPECT_FLOAT_EQ(CalculateHitBallSliceValue(20, -20, 200, true), 5);
  // The lower bound belongs to the range and the upper one does not: 100 gives 0.6, 400 gives 0.
  // The 0.4 at 150 is midway between 0.6 and 0.2.
  for (auto [force, rate] : {std::pair(99, 0.f), {100, 0.6f}, {150, 0.4f}, {250, 0.2f}, {350, 0.3f}, {400, 0.f}}) {
    EXPECT_FLOAT_EQ(CalculateHitBallSliceTimeRate(force), rate) << force;
  }
}

}  // namespace
