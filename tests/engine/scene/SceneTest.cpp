/*
 * Checks the life of components, scene changes, game time, routines and delayed calls through a
 * probe that adds a word to a shared string at its life-cycle calls. The fixture creates one probe
 * and then clears the string, so a test does not hear that probe's own creation. Tests change the
 * world, run frames by hand and compare the whole string, which fixes the order of the calls as
 * well as their number.
 */
#include "engine/Frame.h"
#include "engine/scene/World.h"
#include "tests/support/engine/EngineTest.h"

namespace {

std::string heard;

struct Probe : Component {
  void Describe(Fields& f) override {
    FIELD(number);
    FIELD(friends);
  }
  void OnCreate() override { Hear(Format("create{0}", number)); }
  void OnEnable() override { Hear("enable"); }
  void OnStart() override { Hear("start"); }
  void OnUpdate() override { onUpdate.CallOnce(); }
  void OnFixedStep() override { ++fixedSteps; }
  void OnRealTimeStep() override { ++realSteps; }
  void OnDisable() override { Hear("disable"); }
  void OnDestroy() override {
    Hear("destroy");
    onDestroy.CallOnce();
  }
  static void Hear(const std::string& what) { heard += what + " "; }

  Routine Count(int times) {
    for (int i = 0; i < times; ++i) {
      ++number;
      co_await Seconds{1};
    }
  }
  Routine CountTwice() {
    co_await Count(1);
    // Count(0) ends without a wait, so the outer routine must also go on after a child that never
    // pauses.
    co_await Count(0);
    co_await Count(1);
    throw GameError("done");
  }

  int number = 0, fixedSteps = 0, realSteps = 0;
  std::vector<Ref<Object>> friends;
  Callback<> onUpdate, onDestroy;
};
SCENE("ProbeScene", Probe)

struct Scene : EngineTest {
  Scene() {
    probe = Object::Create("probe")->Add<Probe>();
    heard.clear();
  }
  Ref<Probe> probe;
};

TEST_F(Scene, AHiddenCopyIsCreatedWithItsFieldsAndStartsWhenFirstShown) {
  probe->number = 7;
  probe->object().SetActive(false);
  heard.clear();
  Ref<Probe> copy = Instantiate(probe);
  driver.Frames();
  EXPECT_EQ(std::exchange(heard, {}), "create7 ");

  // The second true changes nothing and is not heard. The last one enables the copy again but does
  // not start it again.
  for (bool shown : {true, true, false, true}) {
    copy->object().SetActive(shown);
    driver.Frames();
  }
  Destroy(copy->object());
  EXPECT_EQ(heard, "enable start disable enable disable destroy ");
}

TEST_F(Scene, ReferencesIntoTheSourcePointIntoTheCopy) {
  Ref<Object> outside = Object::Create("outside");
  // The child lies inside the copied tree, so the copy must refer to its own child. The outside
  // object and the null stay as they are.
  probe->friends = {Object::Create("inside", probe->object()), outside, nullptr};
  Ref<Probe> copy = Instantiate(probe);
  EXPECT_EQ(copy->object().name, "probe(Clone)");
  EXPECT_THAT(copy->friends, testing::ElementsAre(copy->object().Child(0), outside, Ref<Object>()));
}

TEST_F(Scene, AComponentMayDestroyItsOwnParentAndCarryOn) {
  Ref<Object> parent = Object::Create("parent");
  probe->object().SetParent(parent);
  // The raw pointer is needed because the Ref reads as empty once its target is destroyed, while
  // the component's memory must last until its update returns.
  probe->onUpdate = [&, self = probe.get()] {
    Destroy(parent);
    self->number = 1;
    EXPECT_FALSE(probe);
    EXPECT_FALSE(World::Inst().Find("parent"));
  };
  driver.Frames(2);
  EXPECT_THROW(probe->SetEnabled(true), GameError);
}

TEST_F(Scene, EveryDestroyedComponentIsNotified) {
  Ref<Object> parent = Object::Create("parent"), child = Object::Create("child", parent);
  // The first probe destroys the parent while the child is already being destroyed. The second one
  // then moves the child out and adds a late probe to the dying parent, which must still get its
  // disable and destroy.
  child->Add<Probe>()->onDestroy = [&] { Destroy(parent); };
  child->Add<Probe>()->onDestroy = [&] {
    child->SetParent({});
    Object::Create("late", parent)->Add<Probe>();
  };
  heard.clear();
  Destroy(child);
  EXPECT_EQ(heard, "disable destroy disable destroy create0 enable disable destroy ");
  EXPECT_FALSE(child);
}

TEST_F(Scene, TheOldSceneIsGoneBeforeTheNewOneExists) {
  Ref<Object> lasting = Object::Create("lasting");
  lasting->staysAcrossScenes = true;
  EXPECT_FALSE(World::Inst().LoadScene("Nowhere"));
  EXPECT_TRUE(World::Inst().LoadScene("ProbeScene"));
  // Loading only asks for the change. The old probe lives until the next frame, where it still
  // starts before it is destroyed.
  EXPECT_TRUE(probe);
  driver.Frames();
  EXPECT_EQ(heard, "start disable destroy create0 enable ");
  EXPECT_TRUE(lasting);
}

TEST_F(Scene, APauseStopsGameTimeButNotTheRealTimeStep) {
  probe->Start(probe->Count(5));
  Time::scale = 0;
  driver.Frames(120);
  // A routine runs up to its first wait as soon as it is started, hence 1 even in a pause.
  EXPECT_EQ(probe->number, 1);
  EXPECT_EQ(probe->fixedSteps, 0);
  // 120 frames at 60 per second are 2 s, which makes 100 steps of 0.02 s. Later 60 frames at
  // double scale also make 2 s of game time: 100 fixed steps and two more counts.
  EXPECT_EQ(probe->realSteps, 100);
  Time::scale = 2;
  driver.Frames(60);
  EXPECT_EQ(probe->number, 3);
  EXPECT_EQ(probe->fixedSteps, 100);
}

TEST_F(Scene, TheTimeOfAStallIsMadeUpOnlyIfTheGameMustKeepPace) {
  driver.Frames();
  probe->fixedSteps = 0;
  RunFrame(2);
  // About 17 steps of 0.02 s are a third of a second; the rest of the 2 s is dropped. When pace is
  // kept, the same stall adds all 100 steps.
  EXPECT_NEAR(probe->fixedSteps, 17, 1);
  World::Inst().keepsPace = true;
  RunFrame(2);
  World::Inst().keepsPace = false;
  EXPECT_NEAR(probe->fixedSteps, 117, 1);
}

TEST_F(Scene, HidingEndsRoutinesButNotDelayedCalls) {
  probe->Start(probe->Count(5));
  probe->Invoke("late", 2, [] { heard += "late "; });
  probe->Invoke("early", 1, [] { heard += "early "; });
  probe->Invoke("cancelled", 1, [] { heard += "cancelled "; });
  probe->CancelInvoke("cancelled");
  probe->object().SetActive(false);
  heard.clear();
  // Delayed calls come in the order of their times, not in the order in which they were requested.
  driver.Wait(2.1f);
  EXPECT_EQ(heard, "early late ");
  probe->object().SetActive(true);
  driver.Wait(2);
  EXPECT_EQ(probe->number, 1);
}

TEST_F(Scene, AnErrorCostsOneStepAndALogLine) {
  Log::Capture log;
  probe->Start(probe->CountTwice(), "count");
  // The list is empty, so index 3 throws. The callback runs once, so this gives one log line and
  // not one per frame.
  probe->onUpdate = [&] { At(probe->friends, 3); };
  // The routine counts at 0 s and 1 s and throws at 2 s, just inside this wait.
  driver.Wait(2.1f);
  EXPECT_EQ(probe->number, 2);
  EXPECT_FALSE(probe->IsRunning("count"));
  EXPECT_THAT(log.errors, testing::ElementsAre(testing::HasSubstr("index 3"), testing::HasSubstr("done")));
}

}  // namespace
