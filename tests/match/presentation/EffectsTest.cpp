#include "app/frame/GameSetting.h"
#include "engine/base/Date.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/layout/Template.h"
#include "engine/ui/Label.h"
#include "match/presentation/effects/EffectManager.h"
#include "match/presentation/effects/UVAnimators.h"
#include "match/stadium/StadiumTimeUI.h"
#include "tests/support/GameTest.h"

namespace {

class EffectsTest : public GameTest {
 protected:
  ~EffectsTest() override {
    GameSetting::gQuality = GameSetting::GrapicQuality::Middle;
    DateTime::SetNow({});
  }

  static Ref<Object> Effect(const std::string& name) { return World::Inst().Find(name + "(Clone)"); }

  template <class Animator>
  Ref<Animator> Animate() {
    surface = Object::Create("Surface")->Add<MeshRenderer>();
    surface->materials = {MakePtr<Material>()};
    return surface->object().Add<Animator>();
  }
  Vec2 OffsetAfter(float seconds) {
    driver.Wait(seconds);
    return surface->materials[0]->GetTextureOffset(Material::kMainTexture);
  }

  Ref<MeshRenderer> surface;
};

TEST_F(EffectsTest, EachIsLoadedOnceAndShownUntilItIsStopped) {
  Log::Capture log;
  GameSetting::gQuality = GameSetting::GrapicQuality::Low;
  Ref<EffectManager> effects = Object::Create("EffectManager")->Add<EffectManager>();
  effects->Initialize();
  EXPECT_FALSE(Effect("Eff_Hit_Critical_3D"));
  effects->PlayEffectByPos(EffectType::HitCritical, {1, 2, 3});
  Ref<Object> hit = Effect("Eff_Hit_Critical_3D");
  EXPECT_EQ(hit->position(), Vec3(1, 2, 3));

  effects->PlayEffectByIndex(EffectType::HitCritical, 1);
  effects->PlayEffectByIndex(EffectType::HitCritical, hit->childCount());
  EXPECT_FALSE(hit->Child(0)->activeSelf());
  EXPECT_TRUE(hit->Child(1)->activeInHierarchy());

  effects->PlayEffect(EffectType::HomeRun, "Effect/Eff_Stadium_Flash");
  effects->PlayEffect(EffectType::Flash, "Effect/Nonesuch");
  EXPECT_FALSE(Effect("Eff_Stadium_Flash"));
  for (int type = 0; type < ToInt(EffectType::Max); ++type)
    effects->PlayEffect(EffectType(type), type == 7 ? "Effect/Eff_Stadium_Flash" : "");
  EXPECT_TRUE(Effect("Eff_Stadium_Flash")->activeSelf());

  effects->StopEffect();
  EXPECT_FALSE(hit->activeSelf());
  effects->Destroy();
  EXPECT_FALSE(hit);
  EXPECT_THAT(log.lines, testing::IsEmpty());
}

TEST_F(EffectsTest, ASlideShowRestsOnWholePictures) {
  Animate<ScrollUVAnimator>()->m_VerticalCount = 4;
  EXPECT_EQ(OffsetAfter(0.9f).y, 0);
  EXPECT_NEAR(OffsetAfter(0.6f).y, 0.625, 0.02);
  EXPECT_EQ(OffsetAfter(1).y, 0.5f);
  EXPECT_EQ(OffsetAfter(6).y, 0.75f);
}

TEST_F(EffectsTest, ASheetThatIsNotSquareShowsItsFramesRowByRow) {
  Ref<TileUVAnimator> sheet = Animate<TileUVAnimator>();
  sheet->m_TileX = 4;
  sheet->m_TileY = 2;
  EXPECT_EQ(OffsetAfter(3.5f), Vec2(0.75f, 1));
  EXPECT_EQ(OffsetAfter(2), Vec2(0.25f, 0.5f));
}

TEST_F(EffectsTest, TheClockShowsTheTimeAtOnceAndThenEveryHalfMinute) {
  DateTime::SetNow(DateTime(2020, 5, 1, 19, 5));
  Ref<StadiumTimeUI> clock = Instantiate(LoadTemplate<StadiumTimeUI>("GamePlay/StadiumTimeUI"));
  clock->Init();
  auto shownAfter = [&](float seconds) {
    driver.Wait(seconds);
    return clock->uiLabelHour->text() + clock->uiLabelMinute->text();
  };
  EXPECT_EQ(shownAfter(0.1f), "1905");
  DateTime::SetNow(DateTime(2020, 5, 1, 19, 6));
  EXPECT_EQ(shownAfter(29), "1905");
  EXPECT_EQ(shownAfter(2), "1906");
}

}  // namespace
