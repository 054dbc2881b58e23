/*
 * Checks that the animation controllers in the resources fit the code that drives them:
 * parameters, states, behaviours and clips are looked up by the names or hashes that the code
 * uses. Other tests load a controller into a real animator, set its parameters, let time pass and
 * compare the state that it reaches. The rest cover the helpers around it, which swap in a
 * player's own clips, choose the catcher's motion for a pitch, and turn a fielder before he
 * throws.
 */
#include "engine/anim/Animator.h"
#include "engine/anim/AnimatorController.h"
#include "match/actors/AIRotator.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerStateMachineBase.h"
#include "match/actors/SpecialMotion.h"
#include "match/actors/states/CatchArea.h"
#include "tests/support/engine/EngineTest.h"

namespace {

constexpr const char *kAttacker = "Attack/Animator_Attacker_R2", *kDefender = "Defence/Animator_DEF",
                     *kUmpire = "Judge/Animator_Judge";
// Tests of all the controllers loop over this list, so one that is not added here escapes them.
constexpr std::array kControllers{kAttacker, "Attack/Animator_Attacker_L2", kDefender, "Defence/Animator_DEF_L",
                                  kUmpire,   "Judge/Animator_Judge_CH"};

Ptr<AnimatorController> Load(std::string_view name) {
  return Resources::Load<AnimatorController>(Format("Animator/PlayerCommon/{0}", name));
}

/// Checks the controllers that choose the players' motions. Each consists of groups of states, and a state plays a
/// clip. A behaviour is code that is called when a state of its group begins, plays and ends.
class ControllerTest : public EngineTest {
 protected:
  Ref<Object> model = Object::Create("Model");
  // Has to stay below `model`: members are initialised in the order of their declaration, and this
  // one is added to the model.
  Ref<Animator> animator = model->Add<Animator>();
};

// Looks up each name of the enum among the controller's parameters. The first letter of a name
// tells the kind that it must have: n for a number, b for a bool, t for a trigger. Names without
// such a letter must be of `kindOfAll`; if that is not given, only their existence is checked.
template <class E>
void ExpectParameters(const char* controller, std::optional<ParameterKind> kindOfAll = {}) {
  for (auto [name, value] : EnumNames::Of<E>().members) {
    // These two names are no parameters, so they are not looked up.
    if (name == "TOTAL" || name == "Max") continue;
    const auto* found =
        FindIf(Load(controller)->parameters, [name = name](const auto& parameter) { return parameter.name == name; });
    // Must stop the function and not just report, since `found` is dereferenced next.
    ASSERT_TRUE(found) << name;
    using enum ParameterKind;
    EXPECT_EQ(found->kind, name[0] == 'n'   ? Int
                           : name[0] == 'b' ? Bool
                           : name[0] == 't' ? Trigger
                                            : kindOfAll.value_or(found->kind))
        << name;
  }
}

}  // namespace

TEST_F(ControllerTest, HasEveryParameterOfTheCode) {
  ExpectParameters<E_PARAMETER_ATTACKER>(kAttacker);
  ExpectParameters<E_PARAMETER_DEFENDER>(kDefender);
  // These names, such as StartThrow, have no letter for their kind, so it is given here.
  ExpectParameters<E_DEF_ANIMATOR_TRIGGER>(kDefender, ParameterKind::Trigger);
  ExpectParameters<E_DEF_ANIMATOR_PARAM>(kDefender);
  ExpectParameters<E_PARAMETER_JUDGE>(kUmpire);
}

TEST_F(ControllerTest, EveryBehaviourSitsOnItsGroupAndFindsItsStates) {
  for (const char* name : kControllers) {
    Ptr<AnimatorController> controller = Load(name);
    animator->SetController(controller);
    // `index` counts along with the animator's behaviours. The test thus relies on both lists
    // having the same order, and on every behaviour in the controller being of this base type; one
    // of another type would shift the rest.
    for (int index = 0; auto* behaviour : animator->GetBehaviours<PlayerStateMachineBase>()) {
      EXPECT_EQ(behaviour->m_szHashPath, controller->nodes[controller->behaviours[index++].group].path);
      for (const auto& [hash, state] : behaviour->dicState) {
        EXPECT_NE(controller->FindNode(hash), AnimatorController::kNone) << behaviour->GetHashPath(state);
      }
    }
  }
}

TEST_F(ControllerTest, HasEveryStateThatTheCodePlays) {
  using namespace StatePath;
  std::vector<std::string> paths;
  for (auto path : {kBatterWait, kBatterOpens, kBuntStart, kRunnerWait, kOutAtFirst, kCatcherWait, kPlateUmpireWait,
                    kBaseUmpireWait})
    paths.emplace_back(path);
  for (auto path : {"R_REACH.LEAD_RETURN_SLIDING", "R_REACH.LEAD_RETURN_STAND", "R_REACH.R_lead_return_ac",
                    "R_REACH.STAND_REACH_2B3B_1_END", "R_REACH.STAND_REACH_2B3B_2", "R_REACH.STAND_REACH_HB",
                    "R_REACH.1B_SAFE_LONG", "R_REACH.1B_SAFE_SHORT", "R_RUN.RUN_STOP", "R_RUN.RUN_STOP_RETURN",
                    "R_RUN.TAGUP_RUN_STOP_3B", "R_RUN.TAGUP_RUN_STOP_1B2B"})
    paths.push_back(Format("ATTACKER.RUNNER.{0}", path));
  for (const std::string& path : paths) {
    // A path belongs to one kind of player, so it is enough that any one of the controllers knows
    // it.
    auto has = [&](const char* name) { return Load(name)->FindNode(NameHash(path)) != AnimatorController::kNone; };
    EXPECT_TRUE(std::ranges::any_of(kControllers, has)) << path;
  }
}

TEST_F(ControllerTest, EveryStateThatEndsHasANextState) {
  // Batter and catcher hold the last pose of these states until the pitch has been judged.
  auto waits = [](std::string_view path) {
    return path.find(".B_READY.") != path.npos || path.find(".C_CATCH.") != path.npos;
  };
  for (const char* name : kControllers) {
    for (const auto& node : Load(name)->nodes) {
      // Groups play no clip and looping states never end, so neither needs a way out.
      if (node.isGroup() || node.loop || waits(node.path)) continue;
      // A transition counts only if it has a time and no conditions. One with conditions may never
      // be taken, and the player would then freeze in his last pose.
      auto isSure = [](const auto& way) { return way.at > 0 && way.conditions.empty(); };
      EXPECT_TRUE(std::ranges::any_of(node.transitions, isSure)) << node.path;
    }
  }
}

TEST_F(ControllerTest, EveryClipHasItsMotion) {
  // Goes by the folder and not by `kControllers`, so a new controller is checked without being
  // listed.
  for (const std::string& file : Resources::BuiltIn().List("Animator")) {
    Ptr<AnimatorController> controller = Resources::Load<AnimatorController>(file.substr(0, file.rfind('.')));
    ASSERT_TRUE(controller) << file;
    // A gait has no motion of its own but is made from the controller's gaits, of which there must
    // be at least two.
    for (const MotionClip& clip : controller->clips)
      EXPECT_TRUE(clip.isGait ? Count(controller->gaits) > 1 : bool(clip.motion)) << clip.name;
  }
}

TEST_F(ControllerTest, ResettingTheTriggersDoesNotCancelAThrow) {
  using enum E_DEF_ANIMATOR_TRIGGER;
  animator->SetController(Load(kDefender));
  PlayerAnimatorParameterManager parameter(animator);
  parameter.SetParameterINT(E_DEF_ANIMATOR_PARAM::ThrowType, 306);
  parameter.SetParameterTRIGGER(StartThrow);
  parameter.SetParameterTRIGGER(StartRun);
  // No frame has run yet, so both triggers are still pending. The reset must spare StartThrow, or
  // the fielder would never let go of the ball.
  parameter.DefenderResetAllTRIGGER();
  model->SetActive(false);
  // Set while the model is hidden. It must not take the place of the throw once the model is shown
  // again.
  parameter.SetParameterTRIGGER(Wait);
  model->SetActive(true);
  driver.Frames(2);
  EXPECT_EQ(animator->statePath(), "DEFENDER.DEFENCER.THROW.THROW_ONESTEP_.THROW_ONESTEP4_2_AC");
}

TEST_F(ControllerTest, AfterAPitchFromTheStretchThePitcherFacesHomeUntilHeHasTheBall) {
  animator->SetController(Load(kDefender));
  animator->SetInteger("nPitcherThrowType", 1);
  animator->SetBool("AwaitsBall", true);
  animator->Play("DEFENDER.PITCHER.P_RETURN.P_return");
  // Long enough for the return to end, so the state checked next is the one in which he stays
  // while `AwaitsBall` is set.
  driver.Wait(3);
  EXPECT_EQ(animator->statePath(), "DEFENDER.PITCHER.P_RETURN.FACE_HOME");
  animator->SetBool("AwaitsBall", false);
  driver.Wait(1);
  EXPECT_EQ(animator->statePath(), "DEFENDER.PITCHER.P_WAIT.P_wait_1");
}

TEST_F(ControllerTest, SpecialMotionsReplaceTheClipsOfTheSamePurpose) {
  struct Case {
    std::vector<const char*> clips;
    /// The key is a clip that all players share. The value says which of `clips` this pitcher or batter plays instead,
    /// counted from 1, or 0 if he keeps the shared one.
    std::map<const char*, int> replaced;
  };
  // The first pitcher has a clip for each part of the throw but none for the return, which stays
  // shared. The second has no second throw, so x_throw_1 serves for both parts. For the third,
  // b_throw_2 serves for both, although x_throw_1 has the number of the first part.
  const Case pitching[] = {
      {{"x_throw_1", "x_throw_2", "x_throw_end"},
       {{"P_throw_1", 1}, {"P_throw_2", 2}, {"P_throw_end", 3}, {"P_return", 0}}},
      {{"x_throw_1", "x_wait_1", "x_return"}, {{"P_throw_1", 1}, {"P_throw_2", 1}, {"P_wait_2", 2}, {"P_return", 3}}},
      {{"a_throw_2", "x_throw_1", "b_throw_2"}, {{"P_throw_1", 3}, {"P_throw_2", 3}}},
  };
  auto listOf = [](const Case& row) {
    AnimatorController list;
    // The length tells the clips apart later: the first lasts 101 seconds, the second 102, and so
    // on. The size is read before the clip is added, so it starts at 0.
    for (const char* name : row.clips) list.clips.push_back({.name = name, .length = 101.f + list.clips.size()});
    return list;
  };
  auto expect = [&](const Case& row) {
    // A length of 102 gives clip 2. A shared clip is far shorter than 100 seconds, so its negative
    // result is raised to 0.
    for (auto [name, number] : row.replaced) EXPECT_EQ(std::max(animator->ClipLength(name) - 100, 0.f), number) << name;
  };
  for (const Case& row : pitching) {
    animator->SetController(Load(kDefender));
    SpecialMotion::ApplyToPitcher(listOf(row), *animator);
    expect(row);
  }
  // Only clips for his own side count. The hit exists just for the right side, so the left-handed
  // batter keeps the shared one.
  Case lefty{{"B_L_wait", "B_R_wait", "B_R_hit"}, {{"B_L_wait", 1}, {"B_L_hit", 0}}};
  animator->SetController(Load("Attack/Animator_Attacker_L2"));
  SpecialMotion::ApplyToBatter(listOf(lefty), *animator, true);
  expect(lefty);
}

TEST(CatchAreaTest, FollowsThePitch) {
  using enum E_CATCHER_CATCH_AREA;
  // The grid of areas reaches 0.7 m to each side of the plate's middle, and from 0.3 m to 1.7 m in height.
  const Rect zone{{-0.5f, 0.5f}, {0.5f, 1.5f}};
  // `nMotion` is the nearest area of the grid, even for a pitch outside it; `nMotionEx` changes to
  // an Ex area further out. To the side that happens between 0.69 and 0.71, at the grid's edge.
  // Downwards it happens only between 0.2 and 0.15, which is below the grid's edge at 0.3.
  const std::tuple<Vec2, E_CATCHER_CATCH_AREA, E_CATCHER_CATCH_AREA> cases[] = {
      {{0, 1}, Center, Center},         {{-0.8f, 1.75f}, TopRight, ExTopRight},
      {{0.69f, 1}, Left, Left},         {{0.71f, 1}, Left, ExLeft},
      {{0, 0.2f}, Bottom, Bottom},      {{0, 0.15f}, Bottom, ExBottom},
      {{0.3f, 1.69f}, TopLeft, TopLeft}};
  for (auto [pitch, area, beyond] : cases) {
    EXPECT_EQ(GetCatcherCatchMotion(pitch, zone).nMotion, area) << pitch.x << " " << pitch.y;
    EXPECT_EQ(GetCatcherCatchMotion(pitch, zone).nMotionEx, beyond) << pitch.x << " " << pitch.y;
  }
}

TEST_F(ControllerTest, AThrowerDoesNotTurnFarTowardsHisThrowingArm) {
  AIRotator rotator;
  rotator.SetTarget(model);
  // Runs the given number of fixed steps and returns where the model faces then, in degrees from
  // straight ahead. Calls add up: each goes on from where the last one stopped.
  auto yawAfter = [&](int steps) {
    Time::delta = Time::fixedDelta;
    while (steps-- > 0) rotator.UpdateFixedStep();
    return SignedAngle(kAxisForward, model->forward());
  };
  // The height of 5 must not matter: seen from above, the direction is 90 degrees to the right.
  // The two times make 0.69 s, and the 36 steps below, of 0.02 s each, make 0.72 s.
  rotator.SetRotate(Vec3(1, 5, 0), 0.5f, 0.19f);
  EXPECT_EQ(yawAfter(10), 0);
  EXPECT_NEAR(yawAfter(26), 90, 0.01f);
  EXPECT_FALSE(rotator.IsStart);

  // The target's direction, whether the thrower is left-handed, and where he faces half way through his turn.
  // Directions are in degrees to the right.
  for (auto [target, isLeft, half] : {std::tuple(150.f, false, -105.f),
                                      {90.f, false, 45.f},
                                      {-150.f, false, -75.f},
                                      {-150.f, true, 105.f},
                                      {-90.f, true, -45.f}}) {
    // The last case left the model facing its target, and the angles below count from straight
    // ahead.
    model->SetRotation(kNoRotation);
    // A right-handed thrower reaches 150 degrees the long way round, by 210 to the left, so half
    // way he faces -105. A target at 90 is near enough for the direct way, through 45. For a
    // left-handed one the sides are swapped: -150 becomes 210 to the right, with 105 half way.
    rotator.SetRotateThrow(AngleAxis(target, kAxisUp) * kAxisForward, 0.4f, isLeft);
    EXPECT_NEAR(yawAfter(10), half, 1) << target << isLeft;
    // Ten steps were half of the turn, so the eleventh here takes it safely past its end.
    EXPECT_NEAR(yawAfter(11), target, 0.01f);
  }
}
