#include "engine/Frame.h"
#include "engine/draw/Elbowroom.h"
#include "tests/support/engine/EngineTest.h"

namespace {

TEST_F(EngineTest, TwoFiguresOnOneSpotAreDrawnSideBySideWithoutMoving) {
  Ref<Object> fielder = Object::Create("fielder"), runner = Object::Create("runner");
  fielder->Add<Elbowroom>();
  runner->Add<Elbowroom>();
  auto drawnApart = [&] {
    float distance = 0;
    RunFrame(1 / 60.f, [&] { distance = Distance(fielder->position(), runner->position()); });
    return distance;
  };
  for (int frame = 0; frame < 30; ++frame) EXPECT_NEAR(drawnApart(), 0.75f, 0.01f);
  EXPECT_EQ(fielder->position(), Vec3(0));
  EXPECT_EQ(runner->position(), Vec3(0));

  runner->localPosition.x = 3;
  for (int frame = 0; frame < 30; ++frame) drawnApart();
  EXPECT_EQ(drawnApart(), 3);

  // A figure with a `liking` for a place beside the spot leaves the spot itself to the other figure.
  fielder->Get<Elbowroom>()->liking = {0, 0, -0.6f};
  for (int frame = 0; frame < 60; ++frame) drawnApart();
  runner->localPosition.x = 0;
  Vec3 drawn{0};
  RunFrame(1 / 60.f, [&] { drawn = runner->position(); });
  EXPECT_LT(Magnitude(drawn), 0.1f);
}

TEST_F(EngineTest, AFigureStepsAsideInTimeForOneOfHigherRank) {
  constexpr float kPace = 6, kBerth = 1.1f;
  Ref<Object> runner = Object::Create("runner"), idler = Object::Create("idler");
  runner->Add<Elbowroom>()->rank = 1;
  idler->Add<Elbowroom>();
  runner->localPosition.z = -12;
  float nearest = 100, fastest = 0;
  Vec3 before{0};
  while (runner->localPosition.z < 6) {
    runner->localPosition.z += kPace / 60;
    RunFrame(1 / 60.f, [&] {
      EXPECT_EQ(runner->position().x, 0);
      nearest = std::min(nearest, Distance(runner->position(), idler->position()));
      fastest = std::max(fastest, Distance(std::exchange(before, idler->position()), idler->position()) * 60);
    });
  }
  EXPECT_GT(nearest, kBerth - 0.1f);
  EXPECT_LT(fastest, 4);
}

}  // namespace
