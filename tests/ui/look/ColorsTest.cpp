#include "engine/draw/Atlas.h"
#include "engine/ui/Sprite.h"
#include "tests/support/Tables.h"
#include "tests/support/engine/EngineTest.h"
#include "ui/look/AppAtlas.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/look/CustomColor.h"
#include "ui/look/UILabelOption.h"
#include "ui/look/UILabelOptionTBL.h"

struct Colors : EngineTest {};

TEST_F(Colors, ConvertBetweenTheirForms) {
  EXPECT_EQ(UIColor("1c65b5"), UIColor(28, 101, 181));
  EXPECT_EQ(UIColor("1C65B580").a, 128);
  EXPECT_EQ(UIColor("zz0"), UIColor(255, 255, 255));
  EXPECT_EQ(UIColor(300, -1, 10).ToString("hit"), "[FF000A]hit[-]");
  EXPECT_EQ(UIColor(1.f, 0.5f, 0.f), UIColor(255, 127, 0));
  for (int i = 0; i < 256; ++i) ASSERT_EQ(UIColor(Color::Bytes(i, 0, 0)).r, i);
}

TEST_F(Colors, PresetsFollowTheTableAndAMissingOneIsWhite) {
  {
    TableText colors(ContentsColorTBL::Inst(), "28,a,1,0,0\n36,b,0,1,0\n112,c,0,0,1");
    Log::Capture log;
    CustomColor::Refresh();
    EXPECT_EQ(log.errors.size(), 42u);
    EXPECT_EQ(CustomColor::Color_28.ToString(), "FF0000");
    EXPECT_EQ(CustomColor::Color_36.ToString(), "00FF00");
    EXPECT_EQ(CustomColor::Color_112.ToString(), "0000FF");
    EXPECT_EQ(CustomColor::Color_01.ToString(), "FFFFFF");
  }
  CustomColor::Refresh();
}

TEST_F(Colors, ALabelTakesTheLookOfItsOption) {
  TableText options(UILabelOptionTBL::Inst(),
                    "1,1,2,255,0,0,255,1.5,2,1,0,255,0,255,0,0,255,255\n2,0,0,0,0,0,0,1,1,0,9,9,9,9,9,9,9,9");
  Ref<Object> object = Object::Create("Title");
  Ref<Label> label = object->Add<Label>();
  Ref<UILabelOption> option = object->Add<UILabelOption>();
  option->SetOptionID(1);
  EXPECT_FALSE(label->gradient);

  option->SetIsUsed(true);
  option->SetOptionID(404);
  EXPECT_TRUE(label->gradient);
  EXPECT_EQ(label->fontStyle, FontStyle::Bold);
  EXPECT_EQ(label->effect, LabelEffect::Outline);
  EXPECT_EQ(label->effectDistance, Vec2(1.5, 2));

  option->SetOptionID(2);
  EXPECT_FALSE(label->gradient);
  EXPECT_EQ(label->gradientBottom, (Color{0, 0, 1, 1}));
}

TEST_F(Colors, ASpriteGetsAnAtlasOnlyIfItHasNone) {
  using namespace AppAtlas::Utility;
  Ref<Sprite> sprite = Object::Create("Emblem")->Add<Sprite>();
  EXPECT_TRUE(SetGradeEmblemAtlas(sprite, ""));
  EXPECT_FALSE(sprite->atlas);
  SetGradeEmblemAtlas(sprite, "rank_1", IconSize::IconSize_128);
  EXPECT_EQ(sprite->spriteName, "rank_1_128");
  SetMainBanner(sprite, "banner_shop");
  EXPECT_EQ(sprite->atlas, GetUIAtlas("GredeEmblem"));
  EXPECT_TRUE(sprite->atlas);
  EXPECT_FALSE(SetEventEmblemAtlas(nullptr, "x"));
}
