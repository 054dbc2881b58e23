/*
 * Plays fingers and keys against buttons, touch areas, toggles, sliders and text inputs built from
 * markup. The driver presses, drags and types as a player would, while some tests feed the input
 * directly to place several events in one frame. Handlers note their names in a list, and the
 * tests compare it to fix both which events came and in what order. Much of it concerns moments
 * when a widget is hidden, covered, cancelled or destroyed while a finger is on it.
 */
#include "engine/Frame.h"
#include "engine/ui/Button.h"
#include "engine/ui/Slider.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/Toggle.h"
#include "tests/support/engine/EngineTest.h"

namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::ThrowsMessage;

struct ClickCounter : Component {
  void Describe(Fields& f) override { METHOD(OnTap); }
  void OnTap() { ++taps; }
  int taps = 0;
};
COMPONENT(ClickCounter)

struct ControlsTest : EngineTest {
  // The text is captured by value because the handler outlives this call.
  void Note(Event& event, std::string what) {
    event.Add([this, what] { heard.push_back(what); });
  }
  std::vector<std::string> heard;
};

TEST_F(ControlsTest, AButtonClicksOnlyWhenAFingerReachesIt) {
  auto root = Show(R"(<Object component="ClickCounter">
    <Button name="ok" size="100 40" scale="2" onClick="OnTap"/><TouchArea name="veil" active="false"/></Object>)");
  int& taps = root->Get<ClickCounter>()->taps;
  auto button = root->Find<Button>("ok");
  driver.Tap("ok");
  // The button is 200 wide with its scale, so a finger that moves 30 from the middle is still on
  // it and clicks. At 300 it has left, and there is no click.
  driver.Drag("ok", {30, 0});
  EXPECT_EQ(taps, 2);
  driver.Drag("ok", {300, 0});
  driver.Wait(0.5f);
  // The button must return to its own scale of 2 after the press, not to 1.
  EXPECT_EQ(button->object().localScale.x, 2);

  button->SetEnabled(false);
  // A tap at a place is simply lost, while a tap on a named widget throws and says what is in the
  // way.
  driver.TapAt({0, 0});
  EXPECT_THAT([&] { driver.Tap("ok"); }, ThrowsMessage<GameError>(HasSubstr("disabled")));
  button->SetEnabled(true);
  root->Find("veil")->SetActive(true);
  driver.TapAt({0, 0});
  EXPECT_THAT([&] { driver.Tap("ok"); }, ThrowsMessage<GameError>(HasSubstr("covered by")));
  EXPECT_EQ(taps, 2);
}

TEST_F(ControlsTest, AButtonDisabledWhileHiddenIsGreyAndGetsItsColourBack) {
  auto root = Show(R"(<Button active="false" color="FF0000" sprite="a" disabledSprite=""/>)");
  // The button is hidden here, so the grey has to be applied without waiting for it to be shown.
  root->Get<Button>()->SetEnabled(false);
  EXPECT_LT(root->Get<Sprite>()->color.r, 0.7f);
  root->Get<Button>()->SetEnabled(true);
  EXPECT_EQ(root->Get<Sprite>()->color, Color::Bytes(255, 0, 0));
}

TEST_F(ControlsTest, APressGetsItsReleaseButNoClickWhenHiddenOrCancelled) {
  auto root = Show("<TouchArea/>");
  auto area = root->Get<TouchArea>();
  Note(area->onRelease, "release");
  Note(area->onClick, "click");
  driver.Press(root);
  Input::CancelTouches();
  // The release was already sent by the cancelling, so lifting the finger must not send it again.
  // Hiding the area does the same in the second round.
  driver.Release();
  driver.Press(root);
  root->SetActive(false);
  driver.Release();
  EXPECT_THAT(heard, ElementsAre("release", "release"));
}

TEST_F(ControlsTest, AHandlerMayDestroyItsButtonAtAnyStep) {
  Log::Capture log;
  for (auto event :
       {&TouchArea::onPress, &TouchArea::onDragStart, &TouchArea::onDrag, &TouchArea::onRelease, &TouchArea::onClick}) {
    auto root = Show("<Button/>");
    (*root->Get<TouchArea>().*event).Add([root] { Destroy(root); });
    // One drag passes through all five events, so the handler under test destroys the button in
    // the middle of the gesture and the remaining steps must cope with that.
    driver.Drag(root, {40, 0});
    EXPECT_FALSE(root);
  }
  EXPECT_THAT(log.errors, testing::IsEmpty());
}

TEST_F(ControlsTest, ALongPressReplacesTheClickUnlessTheFingerWanders) {
  auto root = Show("<TouchArea/>");
  auto area = root->Get<TouchArea>();
  Note(area->onClick, "click");
  // Nobody listens for a long press yet, so a long hold still ends in a click.
  driver.LongPress(root);
  Note(area->onLongPress, "long");
  Note(area->onLongPressEnd, "end");
  driver.LongPress(root);
  // Moving 60 units away during the hold rules out the long press, so this one ends as a click
  // again.
  driver.Drag(root, {60, 0}, 0.3f);
  EXPECT_THAT(heard, ElementsAre("click", "long", "end", "click"));
}

TEST_F(ControlsTest, EachFingerHoldsItsOwnWidget) {
  auto root = Show(R"(<Row><TouchArea name="stick" share="1"/><TouchArea name="swing" share="1"/></Row>)");
  Note(root->Find<TouchArea>("stick")->onRelease, "stick");
  Note(root->Find<TouchArea>("swing")->onClick, "swing");
  driver.Press("stick");
  Input::PointerDown(1, {200, 0});
  // The second finger goes down and up before a frame has run. The first frame must still show it
  // as begun, and its click follows in the next.
  Input::PointerUp(1, {200, 0});
  driver.Frames();
  EXPECT_EQ(At(Input::touches(), 1).phase, TouchPhase::Began);
  driver.Frames();
  driver.Release();
  EXPECT_THAT(heard, ElementsAre("swing", "stick"));
}

TEST_F(ControlsTest, FingersThatLiftTogetherWaitOnlyForAClick) {
  auto root = Show(R"(<Row size="200 100"><TouchArea name="pitch" share="1"/><TouchArea name="run" share="1"/></Row>)");
  for (const char* name : {"pitch", "run"}) Note(root->Find<TouchArea>(name)->onRelease, name);
  // Lifts all fingers before a single frame, then hands over what was heard in it and empties the
  // list.
  auto liftAll = [&] {
    for (const Touch& touch : Input::touches()) Input::PointerUp(touch.id, touch.position);
    driver.Frames();
    return std::exchange(heard, {});
  };
  // The row is 100 high, so y 200 is outside it and this finger holds no widget.
  driver.PressAt({0, 200});
  driver.Press("pitch", 1);
  EXPECT_THAT(liftAll(), ElementsAre("pitch")) << "the thumb that aims holds nothing up";
  driver.Press("run");
  driver.Press("pitch", 1);
  // Both fingers hold a widget. The release of the second waits one frame, so that the click of
  // the first is dealt with before it.
  EXPECT_THAT(liftAll(), ElementsAre("run"));
  driver.Frames();
  EXPECT_THAT(heard, ElementsAre("pitch"));
}

TEST_F(ControlsTest, AFingerThatPressesWaitsOnlyForAClick) {
  auto root = Show(R"(<Row size="200 100"><TouchArea name="swing" share="1"/><TouchArea name="run" share="1"/></Row>)");
  Note(root->Find<TouchArea>("swing")->onPress, "swing");
  // The same finger lifts and goes down again on the left half, the middle of "swing", within one
  // frame.
  auto swingAsAnotherLiftsFrom = [&](Vec2 place) {
    driver.PressAt(place);
    Input::PointerUp(0, place);
    Input::PointerDown(0, {-50, 0});
    driver.Frames();
    return std::exchange(heard, {});
  };
  EXPECT_THAT(swingAsAnotherLiftsFrom({0, 200}), ElementsAre("swing")) << "the thumb that aims holds nothing up";
  driver.Release();
  // Here the finger lifts from "run" at x 50, which may click, so the new press is held back until
  // the next frame.
  EXPECT_THAT(swingAsAnotherLiftsFrom({50, 0}), testing::IsEmpty());
  driver.Frames();
  EXPECT_THAT(heard, ElementsAre("swing"));
}

TEST_F(ControlsTest, AFingerThatIsStillDownWhenTouchesAreCancelledLeavesNoButtonLit) {
  auto area = Show(R"(<Button size="100 100"/>)")->Get<TouchArea>();
  Note(area->onHoverStart, "lit");
  Note(area->onHoverEnd, "dark");
  driver.PressAt({0, 200});
  // The touch is cancelled but the finger stays down. Moving it onto the button still lights it,
  // so the lift has to end that too.
  Input::CancelTouches();
  driver.MoveTo({0, 0});
  driver.Release();
  EXPECT_THAT(heard, ElementsAre("lit", "dark"));
}

TEST_F(ControlsTest, ATapRightAfterALongFrameIsNoLongPress) {
  auto area = Show("<TouchArea/>")->Get<TouchArea>();
  Note(area->onClick, "click");
  Note(area->onLongPress, "long");
  Input::PointerDown(0, {0, 0});
  // A frame of one second follows the press. Its length must not count as time the finger was
  // held.
  RunFrame(1);
  driver.Frames();
  Input::PointerUp(0, {0, 0});
  driver.Frames();
  EXPECT_THAT(heard, ElementsAre("click"));
}

TEST_F(ControlsTest, ABoxThatOpensOverAHeldButtonPreventsItsClick) {
  auto root = Show(R"(<Panel><Button name="buy" size="100 100"/></Panel>)");
  Note(root->Find<Button>("buy")->onClick, "buy");
  driver.Press("buy");
  // The greater depth puts this panel above the button under the finger, so the release no longer
  // reaches the button.
  Show(R"(<Panel depth="10"><TouchArea size="300 300"/></Panel>)");
  driver.Release();
  EXPECT_THAT(heard, testing::IsEmpty());
}

TEST_F(ControlsTest, ADoubleTapOnAVanishingButtonDoesNotPressTheOneBehindIt) {
  // A widget must have been in reach for this long before it takes a press.
  Input::reactionTime = 0.4f;
  for (bool isGone : {true, false}) {
    Ref<Object> page = Show(R"(<Object><Button name="Pay"/><Button name="Next"/></Object>)");
    int paid = 0, turned = 0;
    page->Find("Pay")->Get<Button>()->onClick.Add([&] { ++paid; });
    page->Find("Next")->Get<Button>()->onClick.Add([&] {
      ++turned;
      page->Find("Next")->SetActive(!isGone);
    });
    // The new page has to wait for its own reaction time before the first tap counts.
    driver.Wait(0.4f);
    driver.TapAt({0, 0});
    // If Next is gone, Pay has only just come into reach and ignores this tap. If Next stayed, it
    // turns a second page.
    driver.TapAt({0, 0});
    EXPECT_EQ(turned, isGone ? 1 : 2);
    EXPECT_EQ(paid, 0);
    driver.Wait(0.4f);
    driver.TapAt({0, 0});
    EXPECT_EQ(paid, isGone ? 1 : 0);
    Destroy(page);
  }
  // The setting is shared by the whole process, so it goes back to 0 for the other tests.
  Input::reactionTime = 0;
}

TEST_F(ControlsTest, AToggleGroupKeepsOneOn) {
  auto root = Show(R"(<Row>
    <Panel share="1" flow="Column">
      <Row share="1"><Toggle name="a" share="1" group="1" value="true" whenOn="lit"><Object name="lit"/></Toggle></Row>
      <Row share="1"><Button name="b" share="1" component="Toggle" group="1"/></Row>
    </Panel>
    <Panel share="1"><Toggle name="other" group="1" value="true"/></Panel></Row>)");
  // The two are in different rows but under the same panel, which bounds the group. The toggle
  // under the other panel has the same number and stays on.
  auto a = root->Find<Toggle>("a"), b = root->Find<Toggle>("b");
  Note(a->onChange, "a");
  Note(b->onChange, "b");
  // The toggle changes before the click handlers run, so they already see the new value.
  root->Find<Button>("b")->onClick.Add([&] { EXPECT_TRUE(b->value()); });
  driver.Tap("b");
  // Tapping the one that is on changes nothing and sends no event, as the group needs one on.
  driver.Tap("b");
  EXPECT_FALSE(driver.IsShown("lit"));
  // A quiet change still switches the other one off, but neither of them reports it.
  a->SetQuietly(true);
  EXPECT_THAT(heard, ElementsAre("a", "b"));
  EXPECT_FALSE(b->value());
  EXPECT_TRUE(root->Find<Toggle>("other")->value());
}

TEST_F(ControlsTest, ASliderSnapsToItsStepsAndItsDragDoesNotScrollTheList) {
  auto root = Show(R"(<ScrollView><Column height="2000" pack="Top" padding="0 200">
    <Slider name="slider" size="200 10" steps="5"><Button name="thumb" size="20"/></Slider></Column></ScrollView>)");
  auto slider = root->Find<Slider>("slider");
  Note(slider->onDragFinished, "finished");
  Rect before = driver.RectOf("slider");
  // From the left end at -100 the thumb is pulled to 60, which is 0.8 of the width. Five steps lie
  // a quarter apart, so it snaps to 0.75 at x 50. The upward part of the drag must not move the
  // list.
  driver.Drag("thumb", {160, 100});
  EXPECT_EQ(slider->value(), 0.75f);
  EXPECT_EQ(driver.RectOf("thumb").center().x, 50);
  EXPECT_EQ(driver.RectOf("slider"), before);
  EXPECT_THAT(heard, ElementsAre("finished"));
}

TEST_F(ControlsTest, ATextInputEditsByCharactersAndShowsMarkupAsTyped) {
  auto root =
      Show(R"(<TextInput size="300 40" characterLimit="5" placeholder="Name"><Label name="shown"/></TextInput>)");
  auto input = root->Get<TextInput>();
  Note(input->onSubmit, "submit");
  EXPECT_EQ(driver.TextOf("shown"), "Name");
  // The line break is dropped, and the limit of 5 counts characters and not bytes, so the last
  // letter no longer fits.
  driver.Type(root, "가\n[-]나다");
  EXPECT_EQ(input->value(), "가[-]나");
  // Removes the last letter, goes to the start and removes the first, which leaves "[-]". The next
  // letter goes in front.
  for (Key key : {Key::Backspace, Key::Home, Key::Delete}) driver.PressKey(key);
  driver.Type("é");
  driver.PressKey(Key::Enter);
  EXPECT_EQ(driver.TextOf("shown"), "é[-]");
  EXPECT_THAT(heard, ElementsAre("submit"));
  input->Set("1234😀");
  // The last sign would make six, so it is dropped as a whole and not split.
  EXPECT_EQ(input->value(), "1234") << "servers count it as two";

  driver.Tap(root);
  driver.Back();
  EXPECT_FALSE(Input::WasPressed(Key::Back)) << "the first one only leaves the input";
  driver.Back();
  EXPECT_TRUE(Input::WasPressed(Key::Back));
}

TEST_F(ControlsTest, TheCaretBlinksBetweenTheLettersAndFollowsATap) {
  auto root = Show(R"(<TextInput size="300 40"><Label name="shown"/></TextInput>)");
  driver.Type(root, "HHHH");
  EXPECT_EQ(driver.TextOf("shown"), "HHHH");
  // The text is centred, so the caret behind its last letter stands half the width from the
  // middle.
  float half = driver.Get<Label>("shown")->printedSize().x / 2;
  EXPECT_NEAR(driver.RectOf("caret").center().x, half, 0.01f);
  driver.Wait(0.6f);
  EXPECT_FALSE(driver.Get<Widget>("caret")->enabled());
  // The tap is nearest to the gap between the second and third letter. It also makes the caret
  // visible again at once.
  driver.TapAt({1, 0});
  EXPECT_TRUE(driver.Get<Widget>("caret")->enabled());
  driver.Type("-");
  EXPECT_EQ(root->Get<TextInput>()->value(), "HH-HH");
  driver.PressKey(Key::Enter);
  EXPECT_FALSE(driver.Find("caret"));
}

TEST_F(ControlsTest, TheFirstTapSelectsWhatTypingReplaces) {
  auto input = Show(R"(<TextInput size="300 40" value="250" selectsAll="true"><Label/></TextInput>)")->Get<TextInput>();
  driver.Tap(input);
  driver.Type("4");
  // The selection went with the first digit, so this one is added behind it.
  driver.Type("0");
  EXPECT_EQ(input->value(), "40");
  driver.PressKey(Key::Enter);
  driver.Tap(input);
  driver.PressKey(Key::Backspace);
  EXPECT_EQ(input->value(), "");
  driver.Type("71");
  // The input is being edited already, and x 140 lies right of the text, so the caret goes to its
  // end.
  driver.TapAt({140, 0});
  driver.Type("3");
  EXPECT_EQ(input->value(), "713") << "a second tap only places the caret";
  // A value set during editing is selected again, and the tap that follows must not undo that.
  input->SetQuietly("5");
  driver.TapAt({140, 0});
  driver.Type("4");
  EXPECT_EQ(input->value(), "4") << "typing replaces the number that the game has corrected";
}

}  // namespace
