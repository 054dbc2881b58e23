/*
 * Lets a ball fly past a chain of bones and checks that the palm is drawn reaching for it and
 * returning, while the bones keep their own pose outside of drawing.
 */
#include "engine/Frame.h"
#include "engine/draw/Reaching.h"
#include "engine/draw/SceneCamera.h"
#include "tests/support/engine/EngineTest.h"

namespace {

TEST_F(EngineTest, AGloveMeetsTheBallThatPassesNearIt) {
  Object::Create("camera")->Add<SceneCamera>();
  Ref<Object> figure = Object::Create("figure"), ball = Object::Create("ball");
  std::vector<Ref<Object>> arm{figure};
  // Each bone hangs on the one before, so the palm rests at (0, 1.1, 0.41). The ball passes about
  // 0.29 to the side of it.
  for (Vec3 place : {Vec3(0, 1.4f, 0), {0, -0.3f, 0}, {0, 0, 0.27f}, {0, 0, 0.14f}}) {
    arm.push_back(Object::Create("bone", arm.back()));
    arm.back()->localPosition = place;
  }
  const Vec3 inClip = arm.back()->position();
  Ref<Reaching> reaching = figure->Add<Reaching>();
  reaching->SetPalm(arm.back());
  reaching->wanted = ball;

  float nearest = 10;
  Vec3 drawn = inClip;
  for (int frame = 0; frame < 60; ++frame) {
    ball->SetPosition({-0.25f, 1.25f, 10.4f - frame * 0.4f});
    Vec3 before = drawn;
    Vec3 seen{0};
    // The callback sees positions as drawn, which may differ from those read after the frame.
    RunFrame(1 / 60.f, [&] {
      drawn = arm.back()->position();
      seen = ball->position();
    });
    nearest = std::min(nearest, Distance(drawn, ball->position()));
    float past = drawn.z - ball->position().z;
    // For the first metre after the ball has passed the hand, it must be drawn in the palm.
    EXPECT_TRUE(past < 0 || past > 1 || Distance(drawn, seen) < 0.001f) << "it goes through the glove";
    EXPECT_LT(Distance(before, drawn), 0.15f);
  }
  EXPECT_LT(nearest, 0.08f);
  EXPECT_LT(Distance(drawn, inClip), 0.001f) << "the arm has gone back";
  EXPECT_EQ(arm.back()->position(), inClip) << "the game sees the clip";
}

}  // namespace
