/*
 * Throws single pitches at a held game and checks how swings, bunts and the computer's choices
 * turn out. Pitch clears the last result, computes the throw and builds the ball's path; Time
 * turns a distance along that path into the moment the swing starts; DecideSwing or DecideBunt
 * then writes the outcome to the game info. That order matters, because Time reads the path and
 * flight time left by Pitch. One test instead plays real frames up to the user's tap, to check how
 * the tap is dated.
 */
#include "app/frame/GameSetting.h"
#include "engine/scene/World.h"
#include "league/GameGlobal.h"
#include "league/tables/GameConfigTBL.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/tables/BeginnerCareTBL.h"
#include "match/computer/AIPlayerFunction.h"
#include "match/core/GameForceSystem.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "match/fielding/DefenseAIManager.h"
#include "match/physics/BallManager.h"
#include "match/physics/tables/BallDataTBL.h"
#include "tests/support/Tables.h"
#include "tests/support/match/LeagueGame.h"
#include "tests/support/match/PlayedGame.h"

namespace {

using namespace Match;

/// A game held before its first pitch; the test throws and swings.
class SwingTest : public testing::Test {
 protected:
  void SetUp() override {
    ASSERT_TRUE(game.PlayUntil(StateType::PitchAndSteal)) << game.trouble;
    // Seeding after the lead-up makes the random draws of each test start from the same point,
    // however many the lead-up used.
    Random::Seed(1);
  }
  void TearDown() override {
    GameSetting::IsPlayOptionAutoTracking = wasTracking;
    EXPECT_THAT(game.log.errors, testing::IsEmpty());
  }

  void Pitch(std::optional<Vec2> target = {}) {
    const PlayerStatus& arm = *players.pitcher()->playerStatus;
    info.ResetResult();
    info.pitch.pitchID = target ? arm.GetFirstPitchID() : arm.GetRandomPitchID();
    AIPlayerFunction::CalcPitching(*players.pitcher(), true);
    // Without a target the end point is the one CalcPitching has just chosen, so it must be read
    // after that call.
    Vec3 end(target.value_or(info.pitch.pitchPos), 0);
    ball.BuildSplinePoint(*BallDataTBL::GetBallData(info.pitch.pitchID, true), info.pitch.ballMovement,
                          {-0.5f, 1.8f, 17}, end, true, 70);
  }
  /// Starts the swing so that the bat meets the pitch after it has flown `travelled` metres.
  void Time(float travelled, float motionTime) {
    // Searches the second half of the flight in steps of 0.002. A distance already covered at
    // halfway gives 0.5, and one that is never reached gives about 1.
    float at = 0.5f, start = GameConfigTBL::GetData(GameConfigType::ThrowDistance) - 1;
    while (at < 1 && start - ball.splineBall.FindPosition(at).z < travelled) at += 0.002f;
    // `ballSpeed` is the duration of the flight, so the division turns the motion time into a
    // share of it. With contact at 0.9, a motion of 0.17 and a flight of 0.68, the swing starts at
    // 0.65.
    info.swing.hitRatio = at - motionTime / info.pitch.ballSpeed;
  }
  /// Swings at the pitch. `timing` goes from 0 to 1 over the time in which the bat can meet the ball.
  void Swing(float timing, Vec2 aim) {
    float begin = GameConfigTBL::GetData(GameConfigType::StrikeZoneBeginPerone);
    float end = GameConfigTBL::GetData(GameConfigType::StrikeZoneEndPerone);
    // Timings outside 0 to 1 extend the line: from 16 to 18 metres, -0.1 asks for 15.8, just too
    // early to reach the ball.
    Time(begin + (end - begin) * timing, GameGlobal::hitMotionTime);
    players.DecideSwing(aim);
  }
  void LetTheUserBat() {
    match.attackTeam->controlType = ControlType::Player;
    match.attackTeam->bPlay = true;
    match.ChangeModule(PlayModuleType::Single, true);
    GameSetting::IsPlayOptionAutoTracking = false;
  }
  void Script(float LH, float LR, float force) {
    match.gameForce.Start();
    match.gameForce.hitForce = {
        .hitPosition = {0, 0.8f, 0.4f}, .LHValue = LH, .LRValue = LR, .hitForce = force, .isForceHit = true};
  }

  // Declared first, because the references below point into this game.
  PlayedGame game{LeagueGame::Scheduled(0), 5};
  GameManager& match = game.match();
  GameInfo& info = match.EditInfo();
  PlayerManager& players = match.playerMgr;
  BallManager& ball = match.ballMgr;
  const Vec2 middle = Utility::strikeZoneCenter;
  const bool wasTracking = GameSetting::IsPlayOptionAutoTracking;
};

TEST_F(SwingTest, AUserNeedsBothTimingAndAim) {
  LetTheUserBat();
  struct Case {
    const char* name;
    float timing;
    Vec2 offTheBall;
    bool isHit;
  };
  for (const Case& each : {Case{"square", 0.5f, {0, 0}, true},
                           {"early", 0.02f, {0, 0}, true},
                           {"too early", -0.1f, {0, 0}, false},
                           {"too late", 1.05f, {0, 0}, false},
                           {"over it", 0.5f, {0, 0.45f}, false}}) {
    Pitch(middle);
    Swing(each.timing, middle + each.offTheBall);
    // A miss still counts as a swing; only the contact differs between the cases.
    EXPECT_TRUE(info.swing.isSwing);
    EXPECT_EQ(info.isHit, each.isHit) << each.name;
    EXPECT_EQ(ball.ballPhysics.GetLiveTime(), 0) << "the trial flight is discarded";
  }
}

TEST_F(SwingTest, ASwingIsJudgedByWhereTheUserSawTheBall) {
  LetTheUserBat();
  // Two frame lengths show that the verdict does not depend on the frame rate.
  for (float frame : {1 / 60.f, 1 / 15.f}) {
    game.frameLength = frame;
    ASSERT_TRUE(game.PlayUntil(StateType::Throw)) << game.trouble;
    const float flight = info.pitch.ballSpeed, meant = 0.6f * flight;
    // A picture shows the ball as it was one fixed step earlier, and the user's tap comes one frame after the picture.
    const float tap = meant + frame + Time::fixedDelta;
    // The ratio moves only in fixed steps, so the part of the current step that has already passed
    // is added.
    auto clock = [&] { return ball.pitchRatio * flight + World::Inst().stepProgress() * Time::fixedDelta; };
    while (clock() + frame < tap) game.Frame();
    match.gameInterface.OnLevelHit(middle);
    // Whole frames cannot hit the tap exactly: the loop stops up to one frame before it. A
    // correction aimed at the middle of that span is off by half a frame at most, 1/120 of a
    // second at 60 frames.
    EXPECT_NEAR(info.swing.hitRatio * flight, meant, frame / 2 + 0.001f);
  }
}

TEST_F(SwingTest, AnEarlySwingPullsTheBallAndALowOneLiftsIt) {
  LetTheUserBat();
  // Gives the pull side a positive sign for either hand, so the same limits serve both. Timing 0.3
  // is early and must pull the ball; 0.7 is late and must send it the other way.
  float pullSide = players.batter()->isLeftHand ? 1 : -1;
  Pitch(middle);
  Swing(0.3f, middle - Vec2(0, 0.05f));
  EXPECT_GT(info.ball.LRValue * pullSide, 15);
  EXPECT_GT(info.ball.LHValue, 25);
  Pitch(middle);
  Swing(0.7f, middle + Vec2(0, 0.1f));
  EXPECT_LT(info.ball.LRValue * pullSide, -15);
  EXPECT_LT(info.ball.LHValue, 5);
}

TEST_F(SwingTest, AngleAndForceDecideWhatBecomesOfTheBall) {
  struct Case {
    float LH, LR, force;
    HitResult result;
    float storedLR;
  };
  // A height angle over 90 sends the ball backwards. It is a foul, and the stored direction
  // differs from the scripted one: 30 becomes -30, and -100 becomes 80.
  for (const Case& each : {Case{-5, 10, 300, HitResult::GroundBall, 10},
                           {30, -20, 360, HitResult::Homerun, -20},
                           {30, 50, 360, HitResult::Foul, 50},
                           {120, 30, 150, HitResult::Foul, -30},
                           {120, -100, 150, HitResult::Foul, 80}}) {
    Script(each.LH, each.LR, each.force);
    Pitch(middle);
    Swing(0.5f, middle);
    EXPECT_EQ(info.hitResult, each.result) << each.LH << " " << each.LR;
    EXPECT_EQ(info.ball.LRValue, each.storedLR);
  }
}

TEST_F(SwingTest, AFoulBuntWithTwoStrikesIsAnOut) {
  Script(-10, 70, 90);
  for (auto [strikes, result] : {std::pair(1, HitResult::Foul), {2, HitResult::BuntOut}}) {
    Pitch(middle);
    info.strikeCount = strikes;
    info.swing.isBuntReady = true;
    Time(17, GameGlobal::buntTiming);
    players.DecideBunt();
    EXPECT_EQ(info.hitResult, result);
  }
  // The script that forces a hit is still active, so a miss here proves that the reach of the bat
  // is checked all the same.
  Pitch(middle + Vec2(0, 0.7f));
  Time(17, GameGlobal::buntTiming);
  players.DecideBunt();
  EXPECT_FALSE(info.isHit) << "out of reach";
}

TEST_F(SwingTest, APitchAtTheBatterHitsHimWhateverHeDoes) {
  float side = players.batter()->isLeftHand ? 1 : -1;
  // Positive x points towards the batter on either side of the plate. At 0.45 the ball just passes
  // him, at 0.51 it hits, and at 1.02 it is beyond him. He swings each time, which must not change
  // the verdict.
  for (auto [x, isHit] : {std::pair(0.45f, false), {0.51f, true}, {1.02f, false}, {-0.6f, false}}) {
    Pitch(Vec2(x * side, 0.8f));
    Swing(0.5f, middle);
    EXPECT_EQ(info.hitResult == HitResult::HitByPitch, isHit) << x;
  }
}

TEST_F(SwingTest, OnlyABeginnerIsGivenHits) {
  LetTheUserBat();
  TableText gifts(BeginnerCareTBL::Inst(), "0,14,1.25,300\n2,0,0,1\n-1,0,0,1");
  EXPECT_EQ(BeginnerCareTBL::Inst().ToString(), "BeginnerCareTBL(2,Hit.1,Out.0)");
  for (auto [played, getsSome] : {std::pair(1, true), {11, false}}) {
    match.playCount = played;
    int given = 0;
    for (int i = 0; i < 200; ++i) {
      Pitch(middle);
      Swing(0.5f, middle);
      // The direction from the gift row serves as a marker. 1.25 is exact in binary, so it can be
      // compared without a tolerance.
      given += info.ball.LRValue == 1.25f;
    }
    EXPECT_EQ(given > 0, getsSome) << played;
  }
}

TEST_F(SwingTest, TheComputerPitchesAndHitsLikeABallPlayer) {
  constexpr int kPitches = 3000;
  float strikes = 0, swings = 0, touched = 0, fair = 0, grounders = 0, flies = 0;
  float eye = players.batter()->playerStatus->GetStatus(PlayerStatusType::B_BattingEye);
  info.ballCount = info.strikeCount = 1;
  for (int i = 0; i < kPitches; ++i) {
    Pitch();
    strikes += Utility::CheckStrikeZone(ball.splineZeroPos);
    if (!AIPlayerFunction::CalcAISwing(info.pitch.pitchRelease, ball.splineZeroPos, eye, 1, 1, false)) continue;
    ++swings;
    Time(AIPlayerFunction::CalcAIHitTimming(info.pitch.pitchRelease), GameGlobal::hitMotionTime);
    players.DecideSwing(middle);
    touched += info.isHit;
    // Fouls count as touched but not in the shares of grounders and flies.
    if (!info.isHit || info.isFoul) continue;
    ++fair;
    grounders += info.ball.LHValue < 10;
    flies += info.ball.LHValue > 25;
  }
  // The shares have different bases: all pitches for strikes and swings, swings for contact, and
  // fair balls for the last two. Balls between 10 and 25 degrees are neither grounders nor flies,
  // so those two need not add up to 1.
  EXPECT_NEAR(strikes / kPitches, 0.48f, 0.08f);
  EXPECT_NEAR(swings / kPitches, 0.5f, 0.08f);
  EXPECT_NEAR(touched / swings, 0.8f, 0.08f);
  EXPECT_NEAR(grounders / fair, 0.45f, 0.08f);
  EXPECT_NEAR(flies / fair, 0.35f, 0.08f);
}

TEST_F(SwingTest, TheComputersPitchToAnEdgeLandsCloseToIt) {
  using enum PitchCourse;
  const Rect& zone = Utility::strikeZoneSize;
  for (PitchCourse course : {LeftUp, Up, RightUp, Left, Right, LeftDown, Down, RightDown}) {
    for (int i = 0; i < 40; ++i) {
      // Alternates between the two sides of the edge. Both must be assigned to the same course,
      // and an outside pitch may miss the zone by no more than the 0.05 passed in.
      AIPitchSideType side = i % 2 ? AIPitchSideType::Inside : AIPitchSideType::Outside;
      Vec2 pitch = AIPlayerFunction::CalcAIPitchingPositionByConner(course, 0.05f, side);
      ASSERT_EQ(Utility::GetPitchCourse(pitch), course);
      ASSERT_EQ(zone.Contains(pitch), side == AIPitchSideType::Inside);
      ASSERT_TRUE((Rect{zone.min - 0.05f, zone.max + 0.05f}).Contains(pitch));
    }
  }
}

TEST_F(SwingTest, APitchThatIsReleasedBadlyGoesDownTheMiddle) {
  Player& pitcher = *players.pitcher();
  // With this pitch the release must fail. The pitcher's own first pitch then replaces it, aimed
  // at the exact center.
  info.pitch.pitchID = 99;
  AIPlayerFunction::CalcPitching(pitcher, true);
  EXPECT_EQ(info.pitch.pitchRelease, PitchRelease::Fail);
  EXPECT_EQ(info.pitch.pitchID, pitcher.playerStatus->GetFirstPitchID());
  EXPECT_EQ(info.pitch.pitchPos, middle);
  EXPECT_NEAR(info.pitch.ballSpeed, 0.68f, 0.06f);
}

}  // namespace
