/*
 * Compares where a moving object is drawn with where the game has it: drawing runs evenly between
 * fixed steps, but a jump is shown at once.
 */
#include "engine/Frame.h"
#include "engine/draw/SteadyMotion.h"
#include "tests/support/engine/EngineTest.h"

namespace {

struct Runner : Component {
  void OnFixedStep() override { object().localPosition.x += stride; }
  float stride = 0.12f;
};

TEST_F(EngineTest, AnObjectMovedInFixedStepsIsDrawnSmoothlyExceptForJumps) {
  Ref<Object> object = Object::Create("runner");
  Ref<Runner> runner = object->Add<Runner>();
  object->Add<SteadyMotion>();
  auto drawnAt = [&] {
    float x = 0;
    RunFrame(1 / 60.f, [&] { x = object->localPosition.x; });
    return x;
  };
  driver.Frames(3);
  float last = drawnAt();
  for (int frame = 0; frame < 12; ++frame) {
    float x = drawnAt();
    // A stride of 0.12 every 0.02 seconds is 6 a second, or 0.1 for each of 60 frames.
    EXPECT_NEAR(x - std::exchange(last, x), 0.1f, 1e-3f);
    // After drawing, the object is back at a whole number of strides.
    EXPECT_NEAR(std::remainder(object->localPosition.x, runner->stride), 0, 1e-4f);
  }
  runner->stride = 50;
  driver.Frames(2);
  float x = drawnAt();
  EXPECT_EQ(x, object->localPosition.x);
}

}  // namespace
