/*
 * Checks that keys act as touches on the UI: a hotkey puts a finger on its target, and the arrow
 * keys push one around a stick. The fixture shows one layout whose Fire button writes its presses
 * and releases into a shared string. The tests hold and release keys through the driver, then
 * compare that string or the list of touches.
 */
#include "engine/services/Platform.h"
#include "engine/ui/Input.h"
#include "engine/ui/TouchArea.h"
#include "tests/support/engine/EngineTest.h"

namespace {

class Keys : public EngineTest {
 protected:
  Keys() {
    Show(R"(<Panel>
      <Object name="Stick" component="ArrowKeys" size="100 100" at="-200 0" reach="40" nudge="8" speed="120"/>
      <Button name="Fire" size="80 80" at="200 0"><Object component="Hotkey" key="Space"/></Button>
      <Object name="Bare" component="Hotkey" key="Space" size="0 0" at="0 200"/>
      <TouchArea name="Veil" active="false"/>
    </Panel>)");
    auto area = driver.Get<TouchArea>("Fire");
    area->onPress.Add([this] { heard += "press "; });
    area->onRelease.Add([this] { heard += "release "; });
  }

  std::string heard;
};

TEST_F(Keys, AKeyPressesItsButtonLikeAFinger) {
  driver.PressAt({-100, -100});
  driver.HoldKey("Space");
  driver.HoldKey("Space");
  // One touch is the finger, the other the key. Holding Space a second time adds none.
  EXPECT_EQ(Input::touches().size(), 2);
  driver.ReleaseKey("Space");
  driver.TapKey("Q");
  EXPECT_EQ(heard, "press release ");

  driver.HoldKey("Space");
  driver.LoseFocus();
  driver.TapKey("Space");
  EXPECT_EQ(heard, "press release press release press release ");
}

TEST_F(Keys, AKeyReachesNothingThatAFingerCouldNot) {
  driver.Find("Veil")->SetActive(true);
  driver.Frames();
  driver.HoldKey("Space");
  driver.HoldKey("Left");
  EXPECT_TRUE(Input::touches().empty());
  driver.LoseFocus();

  driver.Find("Veil")->SetActive(false);
  driver.Find("Fire")->SetActive(false);
  driver.HoldKey("Space");
  ASSERT_EQ(Input::touches().size(), 1);
  EXPECT_EQ(Input::touches()[0].position, Vec2(0, 200));
  EXPECT_EQ(heard, "");
}

TEST_F(Keys, AHeldKeyPressesItsButtonWhenThatAppears) {
  // Bare answers to Space too, so it is hidden to leave the key without a target.
  driver.Find("Bare")->SetActive(false);
  driver.Find("Fire")->SetActive(false);
  driver.HoldKey("Space");
  EXPECT_EQ(heard, "");
  driver.Find("Fire")->SetActive(true);
  driver.Frames(2);
  EXPECT_EQ(heard, "press ");
  driver.ReleaseKey("Space");
  EXPECT_EQ(heard, "press release ");
}

TEST_F(Keys, TheArrowsPushOneFingerAsFarAsTheStickReaches) {
  driver.HoldKey("Right");
  EXPECT_EQ(Input::touches().at(0).position, Vec2(-192, 0));
  driver.HoldKey("Down");
  driver.Wait(1);
  driver.ReleaseKey("Right");
  ASSERT_EQ(Input::touches().size(), 1);
  // A second at speed 120 would carry the finger 120 units, so it stops at the reach of 40, on
  // each axis by itself. Releasing Right does not pull it back.
  EXPECT_EQ(Input::touches()[0].totalDelta, Vec2(40, -40));
  driver.ReleaseKey("Down");
  EXPECT_EQ(Input::touches().at(0).phase, TouchPhase::Ended);
}

}  // namespace
