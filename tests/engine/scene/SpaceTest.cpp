/*
 * Checks the conversions between angles, directions and rotations, the change of a parent without
 * a visible move, and fixed steps that change the time scale while they run. Results of rotations
 * are compared within a small tolerance because of rounding.
 */
#include "tests/support/engine/EngineTest.h"

namespace {

using SpaceTest = EngineTest;

struct Stepper : Component {
  void OnFixedStep() override {
    realSteps.push_back(Time::realDelta);
    if (Count(realSteps) == stopAt) Time::scale = 0;
  }

  std::vector<float> realSteps;
  int stopAt = 0;
};

}  // namespace

TEST_F(SpaceTest, AnglesComeBackFromTheirRotation) {
  // Angles come back between 0 and 360, so 330 must not return as -30.
  for (Vec3 angles : {Vec3(0), Vec3(20, 250, 0), Vec3(330, 45, 100), Vec3(90, 30, 0)}) {
    EXPECT_LT(Distance(ToAngles(FromAngles(angles)), angles), 0.05f);
  }
}

TEST_F(SpaceTest, LookRotationWorksInEveryDirection) {
  // The directions need not have length 1. Straight up and down are the cases where an upward
  // reference gives no sideways axis.
  for (Vec3 way : {Vec3(3, 1, -2), kAxisUp, -kAxisUp, -kAxisForward})
    EXPECT_LT(Angle(LookRotation(way) * kAxisForward, way), 0.01f);
  EXPECT_EQ(LookRotation(Vec3(0)), kNoRotation);
  EXPECT_EQ(Normalized(Vec3(0)), Vec3(0));
  EXPECT_GT(SignedAngle(kAxisForward, kAxisRight), 0);
}

TEST_F(SpaceTest, AnObjectChangesItsParentInPlace) {
  Ref<Object> hand = Object::Create("Hand"), ball = Object::Create("Ball");
  hand->localPosition = {1, 2, 3};
  hand->localScale = Vec3(2);
  hand->SetAngles({10, 70, 30});
  ball->localPosition = {4, 0, 1};
  ball->LookAt({4, 0, -5});
  ball->SetParentInPlace(hand);
  EXPECT_LT(Distance(ball->position(), Vec3(4, 0, 1)), 1e-4f);
  // One unit ahead of the ball at z 1, facing -z, is z 0. The hand's scale of 2 must not stretch
  // it.
  EXPECT_LT(Distance(ball->ToWorld(kAxisForward), Vec3(4, 0, 0)), 1e-4f);
}

TEST_F(SpaceTest, AFixedStepMayPauseTheGame) {
  Ref<Stepper> stepper = Object::Create("Stepper")->Add<Stepper>();
  stepper->stopAt = 2;
  Time::scale = 2;
  // 0.1 s at scale 2 would be ten steps of 0.02 s, but the second step pauses the game and the
  // others are dropped.
  World::Inst().Advance(0.1f);
  EXPECT_THAT(stepper->realSteps, testing::ElementsAre(0.01f, 0.01f));

  Log::Capture log;
  Time::scale = NAN;
  World::Inst().Advance(0.1f);
  // A scale that is not a number counts as 1: 0.1 s adds five steps to the two.
  EXPECT_EQ(Count(stepper->realSteps), 7);
  EXPECT_EQ(Count(log.errors), 1);
}
