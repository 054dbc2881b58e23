/*
 * Checks tweens, keyframe clips and sprite animations by building small objects from markup,
 * running a known number of frames at 60 per second and reading the positions they have reached.
 * Clips come from text put in place of resource files. Components are found by name, and their
 * methods are called by name when a clip reaches a cue or its end.
 */
#include "engine/ui/Clip.h"
#include "engine/ui/ClipPlayer.h"
#include "engine/ui/Panel.h"
#include "engine/ui/SpriteAnimation.h"
#include "engine/ui/Tween.h"
#include "tests/support/engine/EngineTest.h"

namespace {

using AnimationTest = EngineTest;

struct CueTaker : Component {
  void Describe(Fields& f) override { METHOD(OnCue); }
  // Notes whether the clip still counts as playing at the moment of the call.
  void OnCue() { playingAtCue.push_back(object().Get<ClipPlayer>()->IsPlaying("Slide")); }
  std::vector<bool> playingAtCue;
};
COMPONENT(CueTaker)

TEST_F(AnimationTest, TweensRunInAPausedGame) {
  Time::scale = 0;
  // The values belong to 1.25 s of a one-second tween from 0 to 100. It is finished, or a quarter
  // through after a delay of 1 s or in its second loop, or on its way back at 75. The one that
  // follows game time stays at 0 in the pause.
  const std::pair<const char*, float> cases[] = {{"", 100},
                                                 {R"(delay="1")", 25},
                                                 {R"(repeat="Loop")", 25},
                                                 {R"(repeat="PingPong")", 75},
                                                 {R"(realTime="false")", 0}};
  for (auto [attributes, x] : cases) {
    auto object = Show(Format(R"(<TweenPosition to="100 0" {0}/>)", attributes));
    driver.Frames(74);
    EXPECT_NEAR(object->localPosition.x, x, 0.1f) << attributes;
  }
}

TEST_F(AnimationTest, ATweenCanTurnBackHalfwayAndStartAnotherAtItsEnd) {
  auto object = Show("<Object/>");
  auto tween = TweenPosition::Begin(*object, 1, {60, 0, 0}, Ease::Linear);
  int ends = 0;
  tween->onFinished.Add([&] {
    ++ends;
    // The new tween starts on the same object while the old one is still reporting its end. It
    // must neither be stopped by that nor call this handler again.
    TweenPosition::Begin(*object, 0.5f, {0, 7, 0});
  });
  driver.Frames(30);
  tween->PlayReverse();
  driver.Frames(10);
  // 30 frames forward reach 30, and 10 frames back leave 20. Arriving at the start again also
  // counts as finished.
  EXPECT_NEAR(object->localPosition.x, 20, 0.1f);
  driver.Wait(2);
  EXPECT_EQ(ends, 1);
  EXPECT_EQ(object->localPosition, Vec3(0, 7, 0));
}

TEST_F(AnimationTest, AClipMovesItsTargetsAndStillPlaysWhenItCallsItsEndMethod) {
  // The method is called at 0.2 s and once more at the end of the clip.
  Resources::Override("Clip/Test.xml", R"(<Clip onEnd="OnCue"><Call time="0.2" method="OnCue"/>
    <Position target="a" keys="0: -60 0; 1: 0 0"/><Active target="a" keys="0: true; 0.9: false"/></Clip>)");
  auto root =
      Show(R"(<ClipPlayer component="CueTaker" clips="Clip/PopIn Slide=Clip/Test"><Object name="a"/></ClipPlayer>)");
  auto player = root->Get<ClipPlayer>();
  // The first clip in the list starts by itself and fades in from a low alpha.
  EXPECT_LT(root->Get<Panel>()->alpha, 0.5f);
  player->JumpToEnd();
  EXPECT_EQ(root->localScale, Vec3(1));

  player->Play("Slide");
  driver.Frames(30);
  // Halfway through the second from -60 to 0.
  EXPECT_NEAR(root->Find("a")->localPosition.x, -30, 0.1f);
  driver.Wait(1);
  EXPECT_FALSE(driver.IsShown("a"));
  EXPECT_FALSE(player->IsPlaying());
  // Both calls, the one at the end included, find the clip still playing.
  EXPECT_THAT(root->Get<CueTaker>()->playingAtCue, testing::ElementsAre(true, true));
}

TEST_F(AnimationTest, ADamagedClipIsLoggedWithItsLine) {
  for (const char* track : {"<Spin/>", "<Alpha/>", R"(<Alpha keys="1: 0; 0: 1"/>)", R"(<Scale keys="0: big"/>)"}) {
    Log::Capture log;
    Resources::ClearOverrides();
    Resources::Override("Clip/Bad.xml", Format("<Clip>\n{0}</Clip>", track));
    EXPECT_FALSE(Resources::Load<Clip>("Clip/Bad"));
    EXPECT_TRUE(log.Has("line 2")) << track;
  }
}

TEST_F(AnimationTest, SpriteFramesComeFromTheAtlasAndStopAtTheLast) {
  auto root = Show(R"(<SpriteAnimation namePrefix="check_" framesPerSecond="10" loop="false"/>)");
  // The frames are the atlas sprites whose names begin with the prefix. Two of them at 10 per
  // second are over long before the second ends.
  EXPECT_EQ(root->Get<SpriteAnimation>()->frames.size(), 2u);
  driver.Wait(1);
  EXPECT_EQ(root->Get<Sprite>()->spriteName, root->Get<SpriteAnimation>()->frames.back());
  EXPECT_FALSE(root->Get<SpriteAnimation>()->isPlaying());
}

}  // namespace
