/*
 * Checks the ball's path as the physics computes it at launch: flights, bounces, rolls, the fence,
 * fouls and the moments that are reported on the way. Most tests launch with `Hit`, which takes a
 * speed in metres per second, and then ask for positions at freely chosen times, without advancing
 * the ball. `Reports` is the one that advances it, step by step until it is no longer active. The
 * numbers belong to the loaded tables and to the test park.
 */
#include "league/MatchTypes.h"
#include "match/physics/BallPhysics.h"
#include "tests/support/Tables.h"
#include "tests/support/TestPark.h"
#include "tests/support/engine/EngineTest.h"

namespace {

using namespace PhysicsUtil;

const Vec3 kPlate{0, 0.9f, 0.4f};

// The launch functions take a force, so this turns a speed into the one that gives the ball that
// speed.
float ForceFor(float speed) { return RevertForce(speed * cfBallMass); }

class BallPhysicsTest : public EngineTest {
 protected:
  BallPhysicsTest() {
    LoadTables();
    TestPark::Build();
  }
  // A fatal failure in here leaves only this helper; the calling test goes on.
  void Hit(float speed, float LH, float LR) { ASSERT_TRUE(ball.Hit(kPlate, LH, LR, ForceFor(speed))); }
  // The time lies far beyond the end of a path, so this is where the ball comes to rest.
  Vec3 Rest() const { return ball.GetPosition(1000.f); }
  std::vector<ObjectReportType> Reports() {
    std::vector<ObjectReportType> reports;
    ball.SetReportFunction([&](ObjectReportType report) { reports.push_back(report); });
    while (ball.IsActive()) ball.Advance(Time::fixedDelta);
    // The callback refers to the local list, so it must be gone before the list is.
    ball.SetReportFunction({});
    return reports;
  }

  BallPhysics ball;
};

TEST_F(BallPhysicsTest, JudgesWhereABallGoes) {
  struct Case {
    const char* name;
    float speed, LH, LR;
    bool isFoul;
    int overFence;
    bool offTheFence;
  };
  // `overFence` is the index of the flight that crosses the fence, or -1 if none counts: the home
  // run clears it on flight 0, and a ball that passes outside the pole still gives -1.
  for (const Case& each : std::initializer_list<Case>{
           {"grounder", 35, -8, 15, false, -1, false},
           {"fly", 28, 40, -20, false, -1, false},
           {"off the wall", 35.3f, 30, 10, false, -1, true},
           {"home run", 40, 30, 10, false, 0, true},
           {"high off the wall", 34, 55, 10, false, -1, true},
           {"outside the pole", 45, 30, 47, true, -1, false},
           {"behind the plate", 10, 110, 0, true, -1, false},
           {"bunt beside the line", 6, -10, -50, true, -1, false},
       }) {
    SCOPED_TRACE(each.name);
    Hit(each.speed, each.LH, each.LR);
    int index;
    ball.IsOverFence(index);
    EXPECT_EQ(ball.IsFoul(), each.isFoul);
    EXPECT_EQ(index, each.overFence);
    EXPECT_EQ(ball.CheckFenseImpact(), each.offTheFence);
  }
}

TEST_F(BallPhysicsTest, EveryPathIsUnbrokenAndNoFairBallSlipsThroughAWall) {
  Random::Seed(7);
  for (int i = 0; i < 300; ++i) {
    // Directions stay within 44 degrees to either side, inside the foul lines at 45, so each
    // launch starts out fair.
    float speed = Random::Float(5, 50), LH = Random::Float(-30, 70), LR = Random::Float(-44, 44);
    SCOPED_TRACE(Format("{0} m/s, LH {1}, LR {2}", speed, LH, LR));
    Hit(speed, LH, LR);
    for (float time = 0; time < ball.GetLiveTime(); time += 0.1f) {
      // At 50 m/s the ball covers at most 5 m in a tenth of a second; the extra 0.3 m is
      // tolerance. More than that would be a gap between two pieces of the path.
      ASSERT_LT(Distance(ball.GetPosition(time), ball.GetPosition(time + 0.1f)), speed * 0.1f + 0.3f) << time;
      ASSERT_GE(ball.GetPosition(time).y, 0) << time;
    }
    if (int flight; !ball.IsOverFence(flight)) {
      EXPECT_LE(Magnitude(Flat(Rest())), TestPark::kFenceDistance + 0.01f);
    }
  }
}

TEST_F(BallPhysicsTest, FliesAndBouncesByTheFormulas) {
  ASSERT_TRUE(ball.Hit({0, 1, 0}, 0, 30, ForceFor(30)));
  EXPECT_NEAR(ball.GetImpactTime(0), 0.447f, 0.001f);
  // A level launch at 30 m/s that lands after 0.447 seconds goes 13.4 m, and the sine of 30
  // degrees makes half of that sideways.
  EXPECT_NEAR(ball.GetImpactPosition(0).x, 6.7f, 0.01f);
  EXPECT_NEAR(Magnitude(Flat(ball.GetPosition(ball.GetZPosTime(40.f)))), 40, 0.01f);
  // A distance that the ball does not reach gives 0 and not a time.
  EXPECT_EQ(ball.GetZPosTime(200.f), 0);
  EXPECT_NEAR(ball.GetBallRollItem(0).GetImpactTime(), 1 / cfBallMass, 0.001f);

  EXPECT_NEAR(BallPhysics::CalcAttenValue(20, cfBoundNormal, false), 0.5227f, 0.0001f);
  EXPECT_NEAR(BallPhysics::CalcAttenValue(45, cfBoundNormal, false), 0.343f, 0.0001f);
  EXPECT_NEAR(BallPhysics::CalcAttenValue(-10, cfBoundFence, true), 0.448f, 0.0001f);
  EXPECT_NEAR(BallPhysics::CalcAttenValue(80, cfBoundFence, true), 0.672f, 0.0001f);
}

TEST_F(BallPhysicsTest, ASliceCarriesAFairLaunchFoul) {
  ASSERT_TRUE(ball.Hit(kPlate, 30, -42, ForceFor(28), BallSlice{6, 0.5f}));
  // The slice has not begun to turn the ball halfway through the flight. The full 6 degrees are
  // there at landing, which takes it from -42 to -48 and past the line at -45.
  EXPECT_NEAR(XZNormalAngle(kPlate, ball.GetPosition(ball.GetImpactTime(0) / 2)), -42, 0.01f);
  EXPECT_NEAR(XZNormalAngle(kPlate, ball.GetImpactPosition(0)), -48, 0.01f);
  EXPECT_TRUE(ball.IsFoul());
}

TEST_F(BallPhysicsTest, TheMoundStopsAHitButNotAThrow) {
  Hit(42, 0, 0);
  EXPECT_EQ(ball.GetBallBounceItem(0).GetImapctMeshAttribute(), MeshAttribute::MD_Mound);
  EXPECT_FALSE(ball.CheckFenseImpact(1));

  ASSERT_TRUE(ball.Throw(kPlate, kAxisForward, 0, 30 * cfBallMass, false));
  EXPECT_NEAR(ball.GetImpactTime(0), 0.599f, 0.001f);
  EXPECT_FLOAT_EQ(ball.GetBallBounceItem(1).GetForce(), 30 * cfBallMass * cfThrowFirstBound);
}

TEST_F(BallPhysicsTest, ARollComesBackOffTheFence) {
  BallRollItem roll;
  ASSERT_TRUE(roll.AddConvertForce({.m_v3StartPos = {0.01f, 0.02f, 90}, .m_fForce = 2.9f}));
  EXPECT_NEAR(roll.GetImpactTime(), 1.085f, 0.001f);
  EXPECT_NEAR(roll.GetImpactForce(), 2.44f, 0.01f);
  // Close to 180 degrees means that the roll, which began towards the fence, ends almost straight
  // back.
  EXPECT_GT(std::abs(roll.GetImpactLRDegree()), 175);
  EXPECT_FALSE(roll.AddConvertForce({.m_v3StartPos = kPlate}));
}

TEST_F(BallPhysicsTest, ReportsEachMomentOnce) {
  Hit(28, 40, 0);
  using enum ObjectReportType;
  EXPECT_THAT(Reports(), testing::ElementsAre(BallInfieldFlyJudgeTiming, BallImpact, BallEnd));
  Hit(40, 30, 0);
  EXPECT_THAT(Reports(), testing::ElementsAre(BallInfieldFlyJudgeTiming, BallImpact, BallDead, BallEnd));
}

TEST_F(BallPhysicsTest, CanBeCaughtOnlyWhileItIsLow) {
  Hit(25, 30, 10);
  const BallBounceItem& fly = ball.GetBallBounceItem(0);
  float start1, end1, start2, end2;
  // There are two windows: from the start to `end1` while the ball rises through the reach, and
  // from `start2` on while it comes down.
  ASSERT_TRUE(fly.GetCatchableRange(2.5f, start1, end1, start2, end2));
  EXPECT_NEAR(end1, 0.15f, 0.001f);
  EXPECT_NEAR(start2, 2.43f, 0.03f);
  // 25 m/s at 30 degrees gives 12.5 m/s upwards, which lifts the ball 12.5² / (2 × 9.81) = 7.96 m
  // above the 0.9 m where it was hit.
  EXPECT_NEAR(fly.GetMaxY(), 8.86f, 0.01f);
  ASSERT_TRUE(fly.GetCatchableRange(9, start1, end1, start2, end2));
  // A reach of 9 m is above the peak of 8.86 m, so the two windows become one that lasts the whole
  // flight.
  EXPECT_EQ(start2, 0);
  EXPECT_EQ(end1, fly.GetImpactTime());
}

TEST_F(BallPhysicsTest, ADeflectionKeepsThePathUpToIt) {
  for (float time : {0.5f, 3.f}) {
    Hit(35, -5, 15);
    Vec3 before = ball.GetPosition(time / 2), glove = ball.GetPosition(time);
    ball.CreateAfterError_Ball(time, 20, 195, 30);
    // The comparison is exact, because the part before the deflection must be kept and not
    // computed anew.
    EXPECT_EQ(ball.GetPosition(time / 2), before);
    EXPECT_EQ(ball.GetPosition(time), glove);
    EXPECT_LT(Rest().z, glove.z - 1);
  }
}

// Comparisons with NaN are false, so a search that waits for a value to pass a limit would go on
// for ever. Such launches must be refused and leave the ball inactive.
TEST_F(BallPhysicsTest, ALaunchThatIsNotANumberFailsInsteadOfHanging) {
  EXPECT_FALSE(ball.Throw(kPlate, kAxisForward, NAN, 4, true));
  EXPECT_FALSE(ball.Hit(kPlate, 10, 0, INFINITY));
  EXPECT_FALSE(ball.IsActive());
}

}  // namespace
