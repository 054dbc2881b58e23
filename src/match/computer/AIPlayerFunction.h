#pragma once

#include "cards/PlayerEnums.h"
#include "league/MatchTypes.h"

class PlayerAIAttack;
struct PlayerPitchStat;

namespace Match {
class Player;
}

/// Whether the computer's pitch is to go inside or outside the strike zone.
GAME_ENUM(AIPitchSideType, int, Outside, Inside, Max)
/// How the computer's batter reads a pitch. The pitch is a strike in `Case1` and `Case2`, and a ball in the others. He
/// takes it for a strike in `Case1` and `Case3`.
GAME_ENUM(AIHitCalc, int, Case1, Case2, Case3, Case4, Max)

/// The computer's decisions in the running match. This class keeps no state.
class AIPlayerFunction {
 public:
  static Vec2 RandomInUnitCircle();

  // Pitching.
  /// Sets the release, the target, the movement and the flight time of the pitch in `GameInfo`.
  static void CalcPitching(Match::Player& pitcher, bool bAI);
  static Match::PitchRelease CalcAIPitchRelease(float pitchControl, float releaseRate);
  static float CalcAIPitcherControlWidth(int ballID, const Match::Player& pitcher, Match::PitchRelease pitchRelease);
  static AIPitchSideType CalcAIPitcherThrowSideType();
  static Vec3 CalcAIPitchingPositionByConner(Match::PitchCourse selectedCourse, float fControlWidth,
                                             AIPitchSideType sideType);
  /// The pitch's time of flight in seconds.
  static float CalcBallSpeed(const Match::Player& pitcher, int ballID, float speedRate, bool bAI);

  // Batting.
  static float BatterAI_GetHitTiming(float fRange);
  static float CalcAIHitTimming(Match::PitchRelease pitchRelease);
  static AIHitCalc CalcAISwingCase(Match::PitchRelease pitchRelease, Vec2 zeroPos, float battingEye);
  static bool CalcAISwing(Match::PitchRelease pitchRelease, Vec2 pitchPos, float battingEye, int ballCount,
                          int strikeCount, bool bLeft);
  static bool CalcAIContactMiss(const Match::Player& pitcher);
  static bool CalcActiveBunt(const Match::Player& pitcher, const Match::Player& batter);
  static Match::BuntType CalcAIBuntLR();

  // Contact.
  /// What a pitch outside the strike zone costs the batter: a share of the force, and degrees on both angles.
  struct Penalty {
    float power = 0, LHValue = 0, LRValue = 0;
  };
  /// True if the bat finds the ball by itself: for the computer always, for a user if they have chosen so.
  static bool IsTrackingSwing();
  static float ContactAgainst(const Match::Player& pitcher, const Match::Player& batter);
  /// The width of the square around his aim in which a batter with this contact stat hits the ball.
  static float ContactBoxSize(float contact);
  static bool CheckBoxInside(Vec2 checkPos, Vec2 boxCenterPos, float fBoxSize);
  static bool CheckContactBoxExtInside(float contact, Vec2 HitPos, Vec2 centerPos);
  static float CalcContactZoneOutLHHitAngle(float battingEye, float contact, float ratio);
  static float CalcContactZoneOutLRHitAngle(float hitTiming, float contact, float ratio, bool isLeftHand);
  static float CalcHitPower(float pitchPower, float hitPower);
  static Penalty HitPenalty(const PlayerPitchStat& pitchStat, Vec2 splineZeroPos, float battingEye);

  // Steals, leads and pick-offs.
  static void CalcRunnerSteal();
  static bool StealAICheck(E_PLAYER_POSITION role);
  static void CalcRunnerLead();
  static void CalcRunnerLeadDistance(int nBase);
  static Match::BaseType FindRunnerHoldTarget(Ref<PlayerAIAttack>& runner);
  static bool CalcExecuteAIRunnerHold(const PlayerAIAttack& runner);
  /// The base to which the computer's pitcher makes a pick-off throw; `Max` if he makes none.
  static Match::BaseType CalcAIPitcherRunnerHold();

  // Substitutions. Each returns the slot of the player to bring in, among the pitchers or the batters, or -1.
  static int CheckPitcherChange();
  static int CheckPitcherChange_AllStar();
  static int CheckBatterChange();
  static int CheckRunnerChange(Ref<Match::Player>& runner);
  static int CheckDefenderChange(PlayerPosition& position);
};
