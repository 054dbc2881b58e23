#include "engine/ui/ClipPlayer.h"
#include "platform/AnimationObject.h"
#include "tests/support/engine/EngineTest.h"

using Brackwood::Object::AnimationObject;

namespace {

using AnimationObjectTest = EngineTest;

TEST_F(AnimationObjectTest, PlaysAndHidesItsPartsAsOne) {
  ::Ref<Object> root = Show(R"(<Object active="false">
    <Sprite name="A" component="ClipPlayer" clips="Clip/FadeIn Clip/PopIn"/>
    <Sprite name="B" component="ClipPlayer" clips="Clip/PopIn"/></Object>)");
  AnimationObject effect(root, false);
  Log::Capture log;
  effect.Play("Missing");
  EXPECT_FALSE(root->activeSelf());

  effect.Play("PopIn");
  EXPECT_TRUE(root->activeSelf() && root->Find<ClipPlayer>("A")->IsPlaying("PopIn"));
  EXPECT_FALSE(root->Find<ClipPlayer>("B")->IsPlaying());
  EXPECT_TRUE(effect.GetClip("FadeIn"));

  Destroy(root->Find("A"));
  effect.Play();
  EXPECT_TRUE(effect.IsPlay("PopIn"));
  effect.Stop();
  EXPECT_FALSE(effect.isPlaying() || root->activeSelf());

  AnimationObject none({}, true);
  none.Play();
  none.Stop("PopIn");
  EXPECT_FALSE(none.isPlaying() || none.GetClip("PopIn"));
}

}  // namespace
