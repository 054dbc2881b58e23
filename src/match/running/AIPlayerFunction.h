#pragma once

#include "cards/PlayerEnums.h"
#include "match/core/MatchTypes.h"

class PlayerAIAttack;
struct PlayerPitchStat;

namespace Match {
class Player;
}

/// Whether a pitch at the edge lands just inside or just outside the strike zone.
GAME_ENUM(AIPitchSideType, int, Outside, Inside, Max)
/// What the batter sees and what the pitch is: strike and strike, ball and strike, strike and ball, ball and ball.
GAME_ENUM(AIHitCalc, int, Case1, Case2, Case3, Case4, Max)

/// The computer's decisions in the running match. It keeps no state.
class AIPlayerFunction {
 public:
  static Vec2 RandomInUnitCircle();

  // Pitching.
  /// Fills the live state's pitch: release, target, movement and flight time.
  static void CalcPitching(Match::Player& pitcher, bool bAI);
  static Match::PitchRelease CalcAIPitchRelease(float pitchControl, float releaseRate);
  static float CalcAIPitcherControlWidth(int ballID, const Match::Player& pitcher, Match::PitchRelease pitchRelease);
  static AIPitchSideType CalcAIPitcherThrowSideType();
  static Vec3 CalcAIPitchingPositionByConner(Match::PitchCourse selectedCourse, float fControlWidth,
                                             AIPitchSideType sideType);
  /// The flight time in seconds.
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
  /// What hitting a pitch outside the zone costs: a share of the force, and degrees on both angles.
  struct Penalty {
    float power = 0, LHValue = 0, LRValue = 0;
  };
  /// The bat finds the ball by itself: the computer's always, a user's if he wishes.
  static bool IsTrackingSwing();
  static float ContactAgainst(const Match::Player& pitcher, const Match::Player& batter);
  /// The side of the square that a batter with this contact covers.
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
  /// The base to throw to; `Max` for none.
  static Match::BaseType CalcAIPitcherRunnerHold();

  // Substitutions. Each gives the slot of the player to bring in, among the team's pitchers or batters, or -1.
  static int CheckPitcherChange();
  static int CheckPitcherChange_AllStar();
  static int CheckBatterChange();
  static int CheckRunnerChange(Ref<Match::Player>& runner);
  static int CheckDefenderChange(PlayerPosition& position);
};
