#include "engine/Frame.h"
#include "engine/draw/Footing.h"
#include "tests/support/engine/EngineTest.h"

namespace {

TEST_F(EngineTest, AFigureThatIsPushedTakesStepsInsteadOfSliding) {
  Ref<Object> figure = Object::Create("figure");
  std::vector<Ref<Object>> leg{figure};
  for (Vec3 place : {Vec3(0, 0.84f, 0), {0, -0.44f, 0}, {0, -0.43f, 0}, {0, -0.07f, 0.14f}}) {
    leg.push_back(Object::Create("bone", leg.back()));
    leg.back()->localPosition = place;
  }
  for (auto [bone, bend] : {std::pair(1, -30.f), {2, 60.f}, {3, -30.f}}) leg[bone]->SetLocalAngles({bend, 0, 0});
  figure->Add<Footing>()->AddLeg(leg[1], leg[2], leg[3], leg[4]);
  const Vec3 inClip = leg[3]->position();

  Vec3 drawn = inClip;
  float slid = 0;
  for (int frame = 0; frame < 150; ++frame) {
    if (frame < 120) figure->localPosition += Vec3(0.005f, 0, 0.005f);
    RunFrame(1 / 60.f, [&] {
      Vec3 before = std::exchange(drawn, leg[3]->position());
      if (std::max(before.y, drawn.y) < inClip.y + 0.001f) slid += Distance(before, drawn);
    });
  }
  EXPECT_LT(slid, 0.01f);
  EXPECT_LT(Distance(drawn, figure->position() + inClip), 0.07f) << "the foot has kept up";
  EXPECT_LT(Distance(leg[3]->position(), figure->position() + inClip), 0.0001f) << "the game sees the clip";
}

}  // namespace
