#include "engine/Frame.h"
#include "engine/draw/Handover.h"
#include "engine/draw/SceneCamera.h"
#include "tests/support/engine/EngineTest.h"

namespace {

TEST_F(EngineTest, ABallThatIsPutIntoAHandIsSeenToFlyThereAsFastAsItCame) {
  Object::Create("camera")->Add<SceneCamera>();
  Ref<Object> ball = Object::Create("ball"), hand = Object::Create("hand");
  ball->Add<Handover>();
  hand->localPosition = {0, 1, 7.5f};
  constexpr float kStep = 0.5f;
  Vec3 drawn{0, 1, 0};
  for (int frame = 0; frame < 40; ++frame) {
    if (frame <= 12) ball->SetPosition({0, 1, kStep * frame});
    if (frame == 13) {
      ball->SetParent(hand);
      ball->localPosition = Vec3(0);
    }
    Vec3 before = drawn;
    RunFrame(1 / 60.f, [&] { drawn = ball->position(); });
    EXPECT_LT(Distance(before, drawn), kStep + 0.01f) << frame;
  }
  EXPECT_EQ(drawn, hand->position());
}

}  // namespace
