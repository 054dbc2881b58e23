#include "engine/Frame.h"
#include "engine/draw/Elbowroom.h"
#include "engine/draw/Handover.h"
#include "engine/draw/SceneCamera.h"
#include "tests/support/engine/EngineTest.h"

namespace {

TEST_F(EngineTest, ABallPutIntoAHandIsDrawnFlyingThere) {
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

TEST_F(EngineTest, AThrownBallIsSeenToLeaveTheHandOfAFigureThatStandsAside) {
  Object::Create("camera")->Add<SceneCamera>();
  Ref<Object> figure = Object::Create("figure"), hand = Object::Create("hand", figure);
  hand->localPosition = {0, 1.8f, 0};
  figure->Add<Elbowroom>()->liking = {0.5f, 0, 0};
  Ref<Object> ball = Object::Create("ball", hand);
  ball->Add<Handover>();
  constexpr float kStep = 0.3f;
  Vec3 drawn;
  auto frame = [&] { RunFrame(1 / 60.f, [&] { drawn = ball->position(); }); };
  for (int i = 0; i < 60; ++i) frame();
  EXPECT_LT(Distance(drawn, {0.5f, 1.8f, 0}), 0.001f);
  ball->SetParentInPlace({});
  for (int i = 1; i <= 30; ++i) {
    ball->SetPosition({0, 1.8f, kStep * i});
    Vec3 before = drawn;
    frame();
    EXPECT_LT(Distance(before, drawn), kStep + 0.01f) << i;
  }
  EXPECT_EQ(drawn, ball->position());
}

}  // namespace
