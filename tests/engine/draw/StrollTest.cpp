/*
 * Moves a figure at once and checks that it is drawn walking to its new place, unless the camera
 * jumps in the same frame.
 */
#include "engine/Frame.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/Stroll.h"
#include "tests/support/engine/EngineTest.h"

namespace {

TEST_F(EngineTest, AFigureThatIsPutElsewhereIsSeenToWalkThereUnlessTheViewIsCut) {
  Ref<Object> camera = Object::Create("camera"), figure = Object::Create("figure");
  camera->Add<SceneCamera>();
  figure->Add<Stroll>();
  Vec3 drawn{0};
  auto step = [&] {
    Vec3 before = drawn;
    RunFrame(1 / 60.f, [&] { drawn = figure->position(); });
    return Distance(before, drawn);
  };
  for (int frame = 0; frame < 20; ++frame) step();

  figure->localPosition = {0, 0, -1.4f};
  // Under 0.04 a frame is at most 2.4 metres a second; two seconds suffice for the 1.4 metres.
  for (int frame = 0; frame < 120; ++frame) EXPECT_LT(step(), 0.04f);
  EXPECT_EQ(figure->position(), Vec3(0, 0, -1.4f)) << "the game sees the place";
  EXPECT_EQ(drawn, figure->position());

  figure->localPosition = {2, 0, 0};
  // Figure and camera move before the same frame, which counts as a cut.
  camera->localPosition = {0, 5, -30};
  step();
  EXPECT_EQ(drawn, figure->position());
}

}  // namespace
