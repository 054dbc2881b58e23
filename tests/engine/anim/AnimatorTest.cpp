#include "engine/anim/Animator.h"
#include "engine/anim/AnimatorController.h"
#include "tests/support/engine/EngineTest.h"

using testing::ElementsAre;

namespace {

std::vector<std::string> trace;
/// Each function is called once, when the line that is its key is added to `trace`.
std::map<std::string, std::function<void(Animator&)>> reactions;
bool tracesFrames = false;

/// A behaviour is code that the animator notifies of what happens to the states in a group. This one writes all of it
/// into `trace`.
struct Tracer : StateBehaviour {
  static void Note(Animator& animator, std::string_view what, int hash) {
    const auto& controller = *animator.controller();
    const std::string& path = controller.nodes[controller.FindNode(hash)].path;
    trace.push_back(Format("{0} {1}", what, path.substr(path.rfind('.') + 1)));
    if (auto reaction = reactions.extract(trace.back())) reaction.mapped()(animator);
  }

  void OnStateEnter(Animator& a, const StateInfo& s) override { Note(a, "enter", s.fullPathHash); }
  void OnStateExit(Animator& a, const StateInfo& s) override { Note(a, "exit", s.fullPathHash); }
  void OnStateMachineEnter(Animator& a, int group) override { Note(a, "into", group); }
  void OnStateMachineExit(Animator& a, int group) override { Note(a, "out of", group); }
  void OnStateUpdate(Animator& a, const StateInfo& s) override {
    if (tracesFrames) Note(a, "update", s.fullPathHash);
  }
  void OnStateMove(Animator& a, const StateInfo& s) override {
    if (tracesFrames) Note(a, "move", s.fullPathHash);
    a.object().SetPosition(a.rootPosition());
  }
  void OnStateIK(Animator& a, const StateInfo& s) override {
    if (tracesFrames) Note(a, "ik", s.fullPathHash);
  }
};
STATE_BEHAVIOUR(Tracer)

/// Returns a motion file of one second, in which the root moves by `way` and the right arm turns about the y axis. The
/// pelvis sinks from 1 m to `height`; with a `groundSpeed` it is at `height` all the time.
std::string MotionFile(Vec2 way, float height, float armTurn = 0, float groundSpeed = 0) {
  std::string names = "Pelvis\nL Arm\nR Arm", bytes = "MOT1";
  auto put = [&](auto... values) { (bytes.append(reinterpret_cast<const char*>(&values), 4), ...); };
  put(uint32_t(names.size()), uint32_t(2), 1.f, groundSpeed);
  bytes += names;
  for (float part : {0.f, 1.f}) {
    put(way.x * part, way.y * part, 0.f, 0.f, groundSpeed > 0 ? height : Lerp(1.f, height, part), 0.f);
    for (Quat q : {kNoRotation, kNoRotation, AngleAxis(armTurn * part, kAxisUp)}) put(q.x, q.y, q.z, q.w);
  }
  return bytes;
}

constexpr const char* kController = R"({
  "parameters": [["go", "Trigger"], ["jump", "Trigger"], ["kind", "Int"], ["left", "Bool"]],
  "clips": [{"name": "idle", "gait": true}, {"name": "step", "motion": "T/step", "length": 0.5}, {"name": "bare", "length": 0.2}],
  "gaits": [{"motion": "T/stand"}, {"motion": "T/run"}, {"motion": "T/back", "heading": 180}],
  "start": "R.A.Idle",
  "head": "R Arm",
  "nodes": [
    {"path": "R", "behaviour": "Tracer", "entries": [{"to": "R.A"}],
     "transitions": [{"to": "R.A.Idle", "when": [["jump", "!=", 0]], "jump": true}]},
    {"path": "R.A", "entries": [{"to": "R.A.Idle"}]},
    {"path": "R.A.Idle", "clip": "idle", "loop": true, "transitions": [{"to": "R.B", "when": [["go", "!=", 0]], "blend": 0.1}]},
    {"path": "R.B", "entries": [{"to": "R.B.Firm", "when": [["kind", "==", 2]]}, {"to": "R.B.Step"}]},
    {"path": "R.B.Step", "clip": "step", "mirror": "left", "transitions": [{"to": "R.A.Idle", "at": 1}]},
    {"path": "R.B.Firm", "clip": "bare", "committed": true, "transitions": [{"to": "R.B.Step", "at": 1}]},
    {"path": "R.B.Staged", "clip": "step", "stage": {"x": 3, "facing": 90}}]})";

class AnimatorTest : public EngineTest {
 protected:
  AnimatorTest() {
    Resources::Override("T/step.motion", MotionFile({1, 2}, 0.5f, 90));
    Resources::Override("T/stand.motion", MotionFile({}, 1));
    Resources::Override("T/run.motion", MotionFile({}, 0.9f, 0, 6));
    Resources::Override("T/back.motion", MotionFile({}, 0.8f, 0, 2));
    Resources::Override("T/plan.controller", kController);
    for (float side : {-1, 1}) {
      Ref<Object> hand =
          Object::Create(side < 0 ? "L Hand" : "R Hand", Object::Create(side < 0 ? "L Arm" : "R Arm", pelvis));
      hand->localPosition = {side, 0, 0};
    }
    animator->SetController(Resources::Load<AnimatorController>("T/plan"));
    driver.Frames(1);
    trace.clear();
    reactions.clear();
    tracesFrames = false;
  }
  ~AnimatorTest() override {
    Resources::ClearOverrides();
    EXPECT_THAT(log.errors, testing::IsEmpty());
  }

  std::vector<std::string> After(int frames) {
    driver.Frames(frames);
    return std::exchange(trace, {});
  }
  void Walk(Vec3 velocity) {
    for (int frame = 0; frame < 40; ++frame) {
      model->localPosition += velocity * Driver::frameLength;
      driver.Frames(1);
    }
  }

  Log::Capture log;
  Ref<Object> model = Object::Create("Model"), pelvis = Object::Create("Pelvis", model);
  Ref<Animator> animator = model->Add<Animator>();
};

MATCHER_P(IsNear, place, "") { return Distance(arg, place) < 0.08f; }

}  // namespace

TEST_F(AnimatorTest, NotificationsComeInTheirOrder) {
  tracesFrames = true;
  animator->SetTrigger("go");
  EXPECT_THAT(After(1), ElementsAre("out of A", "into B", "enter Step", "update Idle", "update Step", "move Idle",
                                    "move Step", "ik Idle", "ik Step"));
  tracesFrames = false;
  reactions["exit Idle"] = [](Animator& animator) { EXPECT_EQ(animator.statePath(), "R.B.Step"); };
  EXPECT_THAT(After(5), ElementsAre());
  EXPECT_THAT(After(2), ElementsAre("exit Idle"));
  EXPECT_THAT(After(22), ElementsAre());
  EXPECT_THAT(After(1), ElementsAre("out of B", "into A", "enter Idle", "exit Step"));
  EXPECT_THAT(After(30), ElementsAre()) << "the trigger was used up";
}

TEST_F(AnimatorTest, AGroupIsEnteredBeforeItsState) {
  reactions["into B"] = [](Animator& animator) { animator.SetInteger("kind", 2); };
  animator->SetTrigger("go");
  EXPECT_THAT(After(8), ElementsAre("out of A", "into B", "enter Firm", "exit Idle"));
  animator->SetTrigger("jump");
  EXPECT_THAT(After(4), ElementsAre());
  EXPECT_THAT(After(3), ElementsAre("enter Step", "exit Firm", "into A", "enter Idle", "exit Step"));
}

TEST_F(AnimatorTest, PlayLeavesEveryStateOnce) {
  animator->SetTrigger("go");
  After(2);
  reactions["exit Step"] = [](Animator& animator) { animator.Play("R.B.Staged"); };
  animator->Play("R.B.Firm");
  EXPECT_THAT(After(0), ElementsAre("exit Idle", "exit Step"));
  EXPECT_THAT(After(1), ElementsAre("enter Firm"));

  reactions["enter Step"] = [](Animator& animator) { animator.Play("R.A.Idle"); };
  EXPECT_THAT(After(14), ElementsAre("enter Step", "exit Firm", "exit Step", "enter Idle"));
}

TEST_F(AnimatorTest, ABehaviourMayReplaceTheControllerOrDestroyTheModel) {
  reactions["into B"] = [](Animator& animator) { animator.SetController(animator.controller()); };
  animator->SetInteger("kind", 7);
  animator->SetTrigger("go");
  EXPECT_THAT(After(3), ElementsAre("out of A", "into B", "enter Idle"));
  EXPECT_EQ(animator->GetInteger("kind"), 0);

  reactions["enter Step"] = [](Animator& animator) { Destroy(Ref<Object>(animator.object())); };
  animator->SetTrigger("go");
  EXPECT_THAT(After(3), ElementsAre("out of A", "into B", "enter Step"));
}

TEST_F(AnimatorTest, RootMotionAndBonesFollowTheClipAndItsMirror) {
  for (float side : {1.f, -1.f}) {
    model->localPosition = Vec3(0);
    model->SetAngles({0, 180, 0});
    animator->SetBool("left", side < 0);
    animator->Play("R.B.Step");
    driver.Frames(29);
    EXPECT_THAT(model->position(), IsNear(Vec3(-side, 0, -2)));
    Vec3 reach = model->Find(side > 0 ? "R Hand" : "L Hand")->position() - model->position();
    EXPECT_THAT(reach, IsNear(Vec3(0, 0.5f, 1)));
  }
}

// A stage says where a clip moves the body, while the model's object stays where it is.
TEST_F(AnimatorTest, AClipWithAStageMovesTheBodyButNotTheModel) {
  animator->Play("R.B.Staged");
  driver.Frames(40);
  EXPECT_EQ(model->position(), Vec3(0));
  EXPECT_THAT(pelvis->position(), IsNear(Vec3(5, 0.5f, -1)));

  model->SetPosition(Flat(pelvis->position()));
  animator->CenterPelvis();
  driver.Frames(1);
  EXPECT_THAT(pelvis->position(), IsNear(Vec3(5, 0.5f, -1)));
}

TEST_F(AnimatorTest, TheGaitSuitsTheWayThatTheModelIsMoved) {
  for (auto [velocity, height] : {std::pair(Vec3(0, 0, 7), 0.9f), {Vec3(0, 0, -2), 0.8f}, {Vec3(0), 1.f}}) {
    Walk(velocity);
    EXPECT_FLOAT_EQ(pelvis->localPosition.y, height);
  }
}

TEST_F(AnimatorTest, TheBodyTurnsGraduallyUnlessTheModelIsPutElsewhere) {
  model->SetAngles({0, 120, 0});
  driver.Frames(2);
  EXPECT_LT(Angle(pelvis->forward(), kAxisForward), 20);
  driver.Frames(15);
  EXPECT_LT(Angle(pelvis->forward(), model->forward()), 1);

  model->SetAngles(Vec3(0));
  model->localPosition.x = 30;
  driver.Frames(1);
  EXPECT_LT(Angle(pelvis->forward(), kAxisForward), 1);
}

TEST_F(AnimatorTest, AGestureTurnsOnlyTheUpperBodyAndNotifiesNobody) {
  for (bool mirrored : {false, true}) {
    animator->Gesture(Resources::Load<Motion>("T/step"), mirrored);
    driver.Frames(30);
    EXPECT_NEAR(Angle(model->Find("R Hand")->position() - pelvis->position(), kAxisRight), mirrored ? 0 : 45, 2);
    EXPECT_NEAR(Angle(model->Find("L Hand")->position() - pelvis->position(), -kAxisRight), 0, 2);
  }
  EXPECT_THAT(trace, ElementsAre());
}

TEST_F(AnimatorTest, AnOverriddenClipHasTheLengthOfItsReplacement) {
  animator->OverrideClip("step", {.length = 2});
  animator->Play("R.B.Step");
  EXPECT_EQ(animator->state().length, 2);
  EXPECT_EQ(animator->ClipLength("step"), 2);
  EXPECT_EQ(animator->ClipLength("none"), -1);
  animator->ClearOverrides();
  EXPECT_EQ(animator->ClipLength("step"), 0.5f);
}

TEST_F(AnimatorTest, ADamagedFileIsOneLineInTheLog) {
  std::string motion = MotionFile({}, 1), controller = kController;
  auto with = [&](std::string_view from, std::string_view to) {
    return std::string(controller).replace(controller.find(from), from.size(), to);
  };
  for (int n = 0; const std::string& bytes :
                  {motion.substr(0, 10), motion.substr(0, motion.size() - 4), MotionFile({NAN, 0}, 1)}) {
    Log::Capture lines;
    Resources::Override(Format("T/bad{0}.motion", ++n), bytes);
    EXPECT_FALSE(Resources::Load<Motion>(Format("T/bad{0}", n)));
    EXPECT_THAT(lines.errors, ElementsAre(testing::HasSubstr("bad")));
  }
  for (int n = 0; const std::string& text : {with("Tracer", "Nobody"), with("\"to\": \"R.B\"", "\"to\": \"R.C\""),
                                             with("0.5", "\"long\""), with(", {\"to\": \"R.B.Step\"}]}", "]}")}) {
    Log::Capture lines;
    Resources::Override(Format("T/bad{0}.controller", ++n), text);
    EXPECT_FALSE(Resources::Load<AnimatorController>(Format("T/bad{0}", n)));
    EXPECT_THAT(lines.errors, ElementsAre(testing::HasSubstr("bad")));
  }
}
