/*
 * Checks throwing and base-running decisions on a staged field: the motion a thrower picks, where
 * a feed meets a running pitcher, how a wild throw misses, and which runners are held or sent.
 * Apart from the last test, which hits balls from a table and counts the outs, each test plays up
 * to a pitch, places its runners, and then drives the fielding planner or the AI functions
 * directly. Game and planner belong to the one field, so what one step sets is still there for the
 * next.
 */
#include "match/actors/tables/BeginnerCareTBL.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/Team.h"
#include "match/fielding/Shorthand.h"
#include "match/fielding/ThrowCalculator.h"
#include "tests/support/match/ScriptedField.h"

using namespace Fielding;

namespace {

class Throws : public testing::Test {
 protected:
  /// Plays up to the next pitch and puts runners on the bases, as in "1-3".
  void Stage(std::string_view bases) {
    // A failed assertion here leaves only Stage; the test that called it goes on.
    ASSERT_TRUE(field.game.PlayUntil(Match::StateType::PitchAndSteal)) << field.game.trouble;
    // The string needs one character per runner role. The runners come from the end of the batting
    // order: the first role takes batters[8], the third batters[6].
    for (int i = 0; i < Count(Match::kRunnerRoles); ++i) {
      Match::MatchId runner = Game().attackTeam->batters[8 - i]->matchId();
      if (bases[i] != '-') Game().playerMgr.CreateRunner(Match::kRunnerRoles[i], runner);
    }
  }
  DefenseAI& fielder(Role role) { return *planner.GetDefensePlayer(role); }

  ScriptedField field;
  // Refers into field, which therefore has to be declared first.
  DefenseAIManager& planner = field.game.match().defenseAIMgr;
};

TEST_F(Throws, TheMotionSuitsTheDistanceAndTheThrowersFacing) {
  using enum E_DEF_THROW_TYPE_NEW;
  struct Case {
    Role role;
    /// How far the target is in front of the thrower, in metres; negative if it is behind him.
    float ahead;
    CatchMotion caught;
    std::vector<ThrowMotion> motions;
  };
  Stage("---");
  for (const Case& each : std::vector<Case>{
           {ePP_CF, 70, {}, {THROW_DOUBLESTEP1}},
           {ePP_CF, 45, {}, {THROW_ONESTEP5}},
           {ePP_CF, 35, {}, {THROW_ONESTEP4_2, THROW_DOUBLESTEP1}},
           {ePP_CF, 4, {}, {THROW_TOSS10}},
           {ePP_2B, 28, {}, {THROW_ONESTEP1, THROW_ONESTEP2}},
           {ePP_2B, -28, {}, {THROW_ONESTEP2}},
           {ePP_2B, -28, CatchMotion::STEP2, {THROW_TURN4}},
           {ePP_3B, 28, {}, {THROW_ONESTEP3}},
           {ePP_SS, 12, CatchMotion::DIVING1, {THROW_KNEE1, THROW_KNEE2}},
           {ePP_SS, 4, {}, {THROW_TOSS3}},
           {ePP_SS, -4, {}, {THROW_TOSS10}},
       }) {
    DefenseAI& thrower = fielder(each.role);
    thrower.BodyRotation_Home();
    thrower.Set_CatchType(each.caught, planner.clock().CurTime);
    thrower.AddValue(Flag::OnCatchMotion);
    // The target lies on the line through the thrower's feet and the origin, so -28 puts it 28
    // metres behind him.
    Vec3 target = SetVectorDist(thrower.FootPosition(), Vec3(0), each.ahead);
    std::set<ThrowMotion> seen;
    // The choice may be random, so twenty draws are collected. An unlisted motion fails the case,
    // and so does a listed one that never turns up.
    for (int i = 0; i < 20; ++i)
      seen.insert(Match::ThrowCalculator::Decide_Throw_Motion_New(thrower, Base::Base2, target, 0));
    EXPECT_THAT(seen, testing::UnorderedElementsAreArray(each.motions)) << NameOf(each.role) << " " << each.ahead;
  }
}

TEST_F(Throws, AThrowMeetsThePitcherOnHisWayToFirst) {
  Stage("-2-");
  const Vec3 first = BasePos(Base::Base1);
  DefenseAI& pitcher = fielder(ePP_P);
  pitcher.m_Player->SetPosition({9, 0, 19});
  auto feed = planner.CalculateMoveThrow(ePP_1B, ePP_P, first, planner.clock().CurTime, nullptr);
  ASSERT_TRUE(feed);
  // The feed has to arrive together with the pitcher: the time until fTime must equal his run to
  // the target point, to within a tenth of a second.
  float run = Distance(pitcher.FootPosition(), feed->vTargetPos) / pitcher.DefenseRunSpeed();
  EXPECT_NEAR(feed->fTime - planner.clock().CurTime, run, 0.1f);

  pitcher.m_Player->SetPosition({-5, 0, 19});
  // With first base empty, the runner on second is not forced to go, and no feed is expected.
  Ref<PlayerAIAttack> unforced = runners().GetRunner(ePP_RUNNER_2B);
  EXPECT_FALSE(planner.CalculateMoveThrow(ePP_1B, ePP_P, first, planner.clock().CurTime, unforced.get()));
}

TEST_F(Throws, AWildThrowGoesPastTheBase) {
  Stage("---");
  const Vec3 first = BasePos(Base::Base1);
  ThrowOrder order{.throwPlayerRole = ePP_SS, .throwTargetRole = ePP_1B, .targetBase = Base::Base1, .fThrowSpeed = 35};
  planner.ExpectCatch(HITBALL_CATCH_TYPE::None, ePP_SS, 0);
  planner.CatchBall(false);
  planner.MakeDefenseSenario_ThrowError(THROW_ERROR_TYPE::LeftRight, order);
  // The miss is purely sideways: 2 metres from the base, at right angles to the line from the
  // shortstop to first.
  Vec3 wide = planner.play().holderOrder.m_vPacketThrowTargetPos - first;
  EXPECT_NEAR(Magnitude(wide), 2, 0.001f);
  EXPECT_NEAR(Angle(wide, first - fielder(ePP_SS).FootPosition()), 90, 0.1f);
  EXPECT_EQ(planner.play().errorJudge.ErrorJudgeThrowPlayer, ePP_SS);
  EXPECT_FALSE(fielder(ePP_1B).task().OnBaseCatch);

  order.ThrowError = THROW_ERROR_TYPE::High;
  order.bOpenBaseCatch = true;
  planner.Setup_Defender_Throw(order);
  EXPECT_EQ(planner.play().CatchType, BALL_CATCH_TYPE::ThrowBall);
  EXPECT_EQ(planner.play().errorJudge.ErrorJudgeThrowPlayer, ePP_NONE);

  // No fielder has role 77, so the target of the order before has to remain.
  order.throwTargetRole = Role{77};
  planner.Setup_Defender_Throw(order);
  EXPECT_EQ(planner.play().ThrowTargetPlayer, ePP_1B) << "an order for nobody changes nothing";
}

TEST_F(Throws, ThePitcherHoldsTheRunnerWhoHasABaseToSteal) {
  using enum Match::BaseType;
  // A runner counts only if the next base is free. In "12-" that is the one on second, since he
  // blocks the one on first; with "--3" only home lies ahead, and the answer is Max.
  for (auto [bases, target] : {std::pair("--3", Max), {"1-3", Base_1}, {"12-", Base_2}, {"123", Max}}) {
    // Stage only adds runners, so those of the previous row have to go first.
    Game().playerMgr.ClearRunner();
    Stage(bases);
    Ref<PlayerAIAttack> runner;
    EXPECT_EQ(AIPlayerFunction::FindRunnerHoldTarget(runner), target) << bases;
  }
}

TEST_F(Throws, OnAFullCountWithTwoOutEverybodyRunsAndNobodyIsHeld) {
  Stage("12-");
  EditInfo().outCount = EditInfo().strikeCount = 2;
  EditInfo().ballCount = 3;
  EditInfo().stealInfo.Reset();
  AIPlayerFunction::CalcRunnerLead();
  AIPlayerFunction::CalcRunnerSteal();
  EXPECT_TRUE(Info().stealInfo.steal1Bto2B && Info().stealInfo.steal2Bto3B);
  // Accepts a lead between 2.4 and 5.0.
  EXPECT_NEAR(runners().GetRunner(ePP_RUNNER_1B)->play().leadEndPosition, 3.7f, 1.3f);
  Ref<PlayerAIAttack> runner;
  EXPECT_EQ(AIPlayerFunction::FindRunnerHoldTarget(runner), Match::BaseType::Max);
}

TEST_F(Throws, ARunnerWhoWasStealingOnBallFourGetsOneBaseOnly) {
  Stage("12-");
  EditInfo().ballCount = 3;
  for (Role role : {ePP_RUNNER_2B, ePP_RUNNER_1B}) EditInfo().stealInfo.Set(role, true, 1);
  // Max is also what FindRunnerHoldTarget gives when nobody is to be held.
  EditInfo().pitch.holdBase = Match::BaseType::Max;
  // The condition is also a hook: whenever it is asked, it sets the place of the pitch again and
  // cancels swing and bunt, so the batter takes what should be ball four.
  ASSERT_TRUE(field.game.PlayUntil([&] {
    EditInfo().pitch.pitchPos = {0, 1.3f};
    EditInfo().swing.aiSwing = EditInfo().swing.aiBunt = false;
    return Game().GetGameState() == Match::StateType::TurnEnd;
  })) << field.game.trouble;
  // Ends the turn as if a substitution came next, so that nobody puts the runners back on their bases.
  runners().TurnEnd(false);
  // The steal and the walk must not add up: the runner from second waits on third and has not gone
  // home.
  EXPECT_EQ(runners().GetRunner(ePP_RUNNER_3B)->GetActionStatus(), AttackStatus::wait);
}

TEST_F(Throws, ASureHitForABeginnerIsAHitAndASureOutIsAnOut) {
  for (const BeginnerCareData& gift : BeginnerCareTBL::Rows()) {
    // The table holds a force, while Hit takes a speed, hence the division by the mass of the
    // ball.
    float speed = PhysicsUtil::ConvertForce(gift.hitForce) / PhysicsUtil::cfBallMass;
    auto play = field.Hit({}, {speed, gift.degreeY, gift.degreeX});
    // The comparison with a bool asks for exactly one out in an Out row and for none in the
    // others.
    EXPECT_EQ(play.outs, gift.type == ForcedType::Out) << gift.degreeY << " " << gift.degreeX << " " << play.fielders;
  }
}

}  // namespace
