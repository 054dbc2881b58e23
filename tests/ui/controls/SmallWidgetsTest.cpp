#include "engine/Frame.h"
#include "tests/support/engine/EngineTest.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/controls/UIEventComponent.h"
#include "ui/controls/UISpriteAnimationEx.h"
#include "ui/controls/UIToggleEx.h"
#include "ui/controls/UITweenNumber.h"
#include "ui/lists/UIScrollViewEx.h"
#include "ui/screens/XModeUtil.h"

namespace {

using SmallWidgetsTest = EngineTest;

constexpr Color kRed = Color::Bytes(255, 0, 0), kGreen = Color::Bytes(0, 255, 0), kBlue = Color::Bytes(0, 0, 255);

TEST_F(SmallWidgetsTest, AButtonsCaptionAndIconFollowItsStateAndComeBack) {
  auto button = Show(R"(<UIButtonEx pressedTextColor="00FF00" pressedSpriteEx="down" DisableSpriteColor="0000FF">
    <Label name="textLabel" color="FF0000" effect="Outline"/><Sprite name="spriteEx" sprite="up"/></UIButtonEx>)")
                    ->Get<UIButtonEx>();
  driver.Press(button);
  driver.Wait(0.3f);
  EXPECT_EQ(button->textColor(), kGreen);
  EXPECT_EQ(button->spriteEx->spriteName, "down");
  driver.Release();
  button->SetEnabled(false);
  driver.Wait(0.3f);
  EXPECT_EQ(button->textColor(), Color::Bytes(137, 137, 137));
  EXPECT_EQ(button->spriteEx->spriteName, "up");
  EXPECT_EQ(button->spriteEx->color, kBlue);
  button->ChangeSprite("other");
  button->SetEnabled(true);
  EXPECT_EQ(button->textColor(), kRed);
  EXPECT_EQ(button->textLabel->effect, LabelEffect::Outline);
  EXPECT_EQ(button->tintTarget->spriteName, "other");
}

TEST_F(SmallWidgetsTest, TheColoursOfAGroupsTogglesFollowTheirValues) {
  auto root = Show(R"(<Row>
    <UIToggleEx name="a" share="1" group="2" value="true" NormalColor="FF0000" PressColor="FF0000" CheckColor="00FF00"
      NormalSpriteColor="0000FF" tinted="."><Label name="textLabel"/></UIToggleEx>
    <UIToggleEx name="b" share="1" group="2" PressColor="0000FF" CheckColor="00FF00"><Label name="textLabel"/></UIToggleEx></Row>)");
  auto a = root->Find<UIToggleEx>("a"), b = root->Find<UIToggleEx>("b");
  driver.Press(a);
  EXPECT_EQ(a->textLabel->color, kGreen);
  driver.Release();
  driver.Press(b);
  EXPECT_EQ(b->textLabel->color, kBlue);
  driver.Release();
  EXPECT_EQ(b->textLabel->color, kGreen);
  EXPECT_EQ(a->textLabel->color, kRed);
  EXPECT_EQ(a->sprite->color, kBlue);
}

TEST_F(SmallWidgetsTest, AClickTargetHandsOverItsArgument) {
  auto root = Show("<UIEventComponent/>");
  int got = 0;
  driver.Tap(root);
  root->Get<UIEventComponent>()->AddClickAction([&](std::any arg) { got = std::any_cast<int>(arg); }, 7);
  driver.Tap(root);
  EXPECT_EQ(got, 7);
}

TEST_F(SmallWidgetsTest, ANumberCountsToItsTargetExactly) {
  auto root = Show(R"(<UITweenNumber text="1,000"/>)");
  auto number = root->Get<UITweenNumber>();
  number->Set(3000, true);
  RunFrame(0.01f);
  EXPECT_EQ(driver.TextOf(root), "1,020");
  for (float playTime : {0.3f, 1.f, 5.f}) {
    number->playTime = playTime;
    number->Set(9'000'000'000'000'000'001, 100, false);
    driver.Wait(1.05f);
    EXPECT_EQ(driver.TextOf(root), "100") << playTime;
  }
  root->SetActive(false);
  number->Set(0, 5, false);
  EXPECT_EQ(number->label->text(), "5");
}

TEST_F(SmallWidgetsTest, ASpriteAnimationStartsOverWhenShownAgain) {
  auto root = Show(R"(<UISpriteAnimationEx frames="a b c" loop="false"/>)");
  driver.Wait(1);
  root->SetActive(false);
  root->SetActive(true);
  EXPECT_EQ(root->Get<Sprite>()->spriteName, "a");
  EXPECT_TRUE(root->Get<SpriteAnimation>()->isPlaying());
}

TEST_F(SmallWidgetsTest, ABackgroundCoversEveryScreenInItsOwnShape) {
  auto root = Show(R"(<Sprite component="UIWidgetRateResize" spriteSize="500 300"/>)");
  driver.Resize(1600, 1200);
  EXPECT_LT(glm::distance(driver.RectOf(root).size(), {602 / 0.6f, 602}), 0.01f);
  driver.Resize(2100, 900);
  EXPECT_LT(glm::distance(driver.RectOf(root).size(), {1122, 1122 * 0.6f}), 0.01f);
}

TEST_F(SmallWidgetsTest, TheEndOfAListIsReportedOncePerPull) {
  auto view = Show(R"(<UIScrollViewEx size="200"><Object height="300"/></UIScrollViewEx>)")->Get<UIScrollViewEx>();
  int ends = 0;
  view->onItemListEnd = [&] { ++ends; };
  auto pull = [&](float by) {
    ends = 0;
    view->ResetPosition();
    driver.Drag(view, {0, by});
    driver.Wait(1);
    return ends;
  };
  EXPECT_EQ(pull(50), 0);
  EXPECT_EQ(pull(200), 1);
  EXPECT_EQ(pull(-80), 0);
  view->SetOnlyBottomEndCheck(false);
  EXPECT_EQ(pull(-80), 1);
}

TEST_F(SmallWidgetsTest, AListReopensAtItsStart) {
  Ref<Object> list = Show(R"(<ScrollViewUI isEnableReset="true">
    <UIScrollViewEx name="uiScrollView" size="200" disableDragIfFits="false"><Sprite name="Rows" height="300"/></UIScrollViewEx>
  </ScrollViewUI>)");
  auto view = list->Find<UIScrollViewEx>("uiScrollView");
  view->SetOffset({0, 80});
  list->SetActive(false);
  list->SetActive(true);
  EXPECT_EQ(view->offset().y, 0);

  int ends = 0;
  view->onItemListEnd = [&] { ++ends; };
  list->Find<Sprite>("Rows")->SetHeight(100);
  for (float by : {-80, 80}) {
    driver.Drag(view, {0, by});
    driver.Wait(1);
    EXPECT_EQ(ends, by > 0);
  }
}

TEST_F(SmallWidgetsTest, ABackgroundGetsTheHiddenWidthOnEachSide) {
  auto view = Show(R"(<UIScrollViewEx movement="Horizontal" size="200"><Object width="500"/></UIScrollViewEx>)")
                  ->Get<UIScrollViewEx>();
  Vec4 heard{0};
  view->scrollingBackground = [&](float a, float b, float c, float d, bool) { heard = {a, b, c, d}; };
  view->SetOffset({120, 0});
  EXPECT_EQ(heard, Vec4(120, 180, 500, 200));
}

TEST_F(SmallWidgetsTest, ScreensWithCutOutsGetAnInnerRectangle) {
  auto root = Show("<XModeFit/>");
  driver.Resize(1125, 2436);
  ASSERT_TRUE(XModeUtil::GetXModeInfo(true));
  EXPECT_EQ(XModeUtil::GetXModeInfo(true)->GetAdjustedHeight(720), 763);
  EXPECT_FALSE(XModeUtil::GetXModeInfo(false));

  XModeUtil::AddXmodeInfo({{0, 0}, {2436, 1125}}, {{0, 0}, {10, 10}}, {0, 0});
  driver.Resize(2436, 1125);
  EXPECT_NEAR(driver.RectOf(root).size().x, 2172 * 480 / 1125.f, 0.1f);
  EXPECT_NEAR(driver.RectOf(root).max.y, 240, 0.5f);
  driver.Resize(2436, 1124);
  EXPECT_NEAR(driver.RectOf(root).min.y, -240, 0.01f);

  XModeUtil::AddXmodeInfo({{0, 0}, {3000, 1400}}, {{0, 0}, {2800, 1300}}, {0, 0});
  driver.Resize(3000, 1400);
  EXPECT_TRUE(XModeUtil::GetXModeInfo(true));
}

}  // namespace
