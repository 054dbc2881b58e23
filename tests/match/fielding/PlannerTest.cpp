/*
 * Checks whom the defence sends after a ball, and how a single fielder judges sides, running times
 * and new orders. The fixture plays a scripted match up to the pitch and then launches a ball of
 * its own, which is separate from the one in the match. The tests move fielders around its path or
 * hand the planner catch times, and then ask for its choice directly, without playing on.
 */
#include <gtest/gtest.h>

#include "match/fielding/Shorthand.h"
#include "tests/support/match/ScriptedField.h"

using namespace Fielding;

namespace {

/// The defence before a pitch, and a fly ball to plan for.
class Planner : public testing::Test {
 protected:
  static constexpr float kCatchTime = 3;

  // Done here and not in a constructor, where a fatal assertion cannot be used.
  void SetUp() override {
    ASSERT_TRUE(field.game.PlayUntil(Match::StateType::PitchAndSteal)) << field.game.trouble;
    Hit(16, 68);
  }

  void Hit(float speed, float up) {
    ball.Hit({0, 1, 0}, up, 0, PhysicsUtil::RevertForce(speed * PhysicsUtil::cfBallMass));
  }
  /// Puts the fielder `distance` metres beside the point where the ball is at `kCatchTime`.
  void Place(Role role, float distance) {
    // Flat drops the ball's height, and a negative distance puts the fielder on the other side.
    fielder(role).m_Player->SetPosition(Flat(ball.GetPosition(kCatchTime)) + kAxisRight * distance);
  }
  DefenseAI& fielder(Role role) { return *planner.GetDefensePlayer(role); }

  ScriptedField field;
  // Refers into the match of the field, so it has to be declared after it.
  DefenseAIManager& planner = field.game.match().defenseAIMgr;
  BallPhysics ball;
};

TEST_F(Planner, AFlyBallGoesToTheFielderWithPriority) {
  struct Case {
    float pitcher, shortstop;
    Role catcher;
  };
  // Both could catch at the same time, so only distance and rank decide. The shortstop wins at 10
  // m against 8, and the pitcher gets the ball only when he is much nearer, as with 4 m against
  // 10.
  for (const Case& fly : {Case{8, 10, ePP_SS}, Case{4, 10, ePP_P}, Case{4, 1, ePP_SS}, Case{6, 18, ePP_P}}) {
    Place(ePP_P, fly.pitcher);
    Place(ePP_SS, -fly.shortstop);
    EXPECT_EQ(planner.CalcBestFlyCatcher({{ePP_P, kCatchTime}, {ePP_SS, kCatchTime}}, ball), fly.catcher)
        << fly.pitcher << " m against " << fly.shortstop;
  }
  // The new ball must be hit before the fielders are placed, since their places depend on it. The
  // left fielder goes ahead of the shortstop even from 15 m away.
  Hit(26, 38);
  Place(ePP_SS, 1);
  Place(ePP_LF, -15);
  EXPECT_EQ(planner.CalcBestFlyCatcher({{ePP_SS, kCatchTime}, {ePP_LF, kCatchTime}}, ball), ePP_LF);
}

TEST_F(Planner, AGroundBallUsuallyGoesToTheQuickestFielder) {
  struct Case {
    DefenseAIManager::CatchTable running, diving;
    Role catcher;
  };
  // The first baseman leaves the ball to a second baseman who is 0.05 s slower, but not to one a
  // full second slower. The pitcher yields at 0.4 s and keeps the ball at 0.6 s. The shortstop's
  // dive beats a left fielder at 3 s, but not a third baseman who can run to the ball in 1.5 s.
  const Case cases[] = {
      {{{ePP_3B, 1.2f}, {ePP_SS, 1.3f}}, {}, ePP_3B},
      {{{ePP_1B, 1}, {ePP_2B, 1.05f}}, {}, ePP_2B},
      {{{ePP_1B, 1}, {ePP_2B, 2}}, {}, ePP_1B},
      {{{ePP_P, 1}, {ePP_SS, 1.4f}}, {}, ePP_SS},
      {{{ePP_P, 1}, {ePP_SS, 1.6f}}, {}, ePP_P},
      {{{ePP_LF, 3}}, {{ePP_SS, 1.2f}}, ePP_SS},
      {{{ePP_3B, 1.5f}, {ePP_SS, 2}}, {{ePP_SS, 1.2f}}, ePP_3B},
  };
  for (const Case& grounder : cases) {
    planner.Reset();
    planner.ResetDictionary(
        {.RunningBoundCatchDictionary = grounder.running, .DivingBoundCatchDictionary = grounder.diving});
    planner.CalcBestGroundCatcher(ball);
    EXPECT_EQ(planner.play().CatchPlayerPosition, grounder.catcher) << "case " << &grounder - cases;
  }
}

TEST_F(Planner, TheForehandIsTheSideOfTheGlove) {
  DefenseAI& shortstop = fielder(ePP_SS);
  shortstop.LookAtPosition(shortstop.Position() + kAxisForward);
  auto sideAt = [&](float degreesLeft) {
    return shortstop.Is_Forehand_Or_BackHand_Or_Front_Or_Back(PhysicsUtil::AngleToXZNormal(-degreesLeft));
  };
  // The front reaches 40 degrees to either side and the back begins at 140. A right-hander wears
  // his glove on the left, so that is his forehand, and for a left-hander the sides trade places.
  for (bool isLeftHand : {false, true}) {
    shortstop.m_Player->isLeftHand = isLeftHand;
    EXPECT_EQ(sideAt(39), Side::Front);
    EXPECT_EQ(sideAt(41), isLeftHand ? Side::BackHand : Side::ForeHand);
    EXPECT_EQ(sideAt(-139), isLeftHand ? Side::ForeHand : Side::BackHand);
    EXPECT_EQ(sideAt(-141), Side::Back);
  }
}

TEST_F(Planner, TheTimeForARunAndItsDistanceAgree) {
  const DefenseAI& shortstop = fielder(ePP_SS);
  for (float metres : {0.5f, 3.f, 30.f}) {
    EXPECT_NEAR(shortstop.Calc_ReachDist_WithAccelerate(shortstop.Calc_ReachTime_WithAccelerate(metres)), metres, 1e-3);
  }
  // A distance below zero takes no time, instead of giving a negative one.
  EXPECT_EQ(shortstop.Calc_ReachTime_WithAccelerate(-0.3f), 0);
}

TEST_F(Planner, AFielderWhoRunsToCatchAThrowIsNotStopped) {
  DefenseAI& pitcher = fielder(ePP_P);
  pitcher.SetAction(eDR_RUN_CATCH_THROW_BALL, BasePos(Base::Base1), 2);
  // The order to just look must not replace the run, or nobody would arrive for the throw. Reset
  // does clear it.
  pitcher.SetAction(eDR_JUST_LOOK_THE_BALL);
  EXPECT_EQ(pitcher.task().CurAction, eDR_RUN_CATCH_THROW_BALL);
  planner.Reset();
  EXPECT_EQ(pitcher.task().CurAction, eDR_NONE);
}

}  // namespace
