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

TEST_F(EngineTest, AnotherBallIsSeenToComeWhereverTheOldOneHasGone) {
  Object::Create("camera")->Add<SceneCamera>();
  Ref<Object> ball = Object::Create("ball"), hand = Object::Create("hand");
  Ref<Handover> handover = ball->Add<Handover>();
  hand->localPosition = {0, 1.5f, 18};
  Vec3 from{0, 1.5f, 0}, drawn = from;
  float step = 0;
  for (int frame = 0; frame < 70; ++frame) {
    if (frame < 20) ball->SetPosition({40, 20, 2.f * frame});
    if (frame == 8) handover->SendAnother(from, hand);
    if (frame == 20) {
      ball->SetParent(hand);
      ball->localPosition = Vec3(0);
    }
    Vec3 before = drawn;
    RunFrame(1 / 60.f, [&] { drawn = ball->position(); });
    if (frame >= 8) step = std::max(step, frame == 8 ? Distance(from, drawn) : Distance(before, drawn));
  }
  EXPECT_LT(step, 0.5f);
  EXPECT_EQ(drawn, hand->position());
}

TEST_F(EngineTest, ABallThatIsWatchedIsNotTakenForAnother) {
  Object::Create("camera")->Add<SceneCamera>();
  Ref<Object> ball = Object::Create("ball"), hand = Object::Create("hand");
  Ref<Handover> handover = ball->Add<Handover>();
  for (int frame = 0; frame < 20; ++frame) {
    ball->SetPosition({0, 0.2f * frame, 30});
    if (frame == 8) handover->SendAnother(Vec3(0), hand);
    RunFrame(1 / 60.f, [&] { EXPECT_EQ(ball->position(), Vec3(0, 0.2f * frame, 30)) << frame; });
  }
}

}  // namespace
