#pragma once

#include "match/fielding/DefenseTypes.h"

class BallPhysics;
class DefenseAI;

/// Calculates how a fielder's throw flies and how long it takes, and decides who covers which base.
namespace DefenseAIUtility {

struct Throw {
  Vec3 vTargetPos{0};
  float fThrowSpeed = 0;
  /// Degrees above the ground.
  float fTargetAngle = 0;
  /// Seconds in the air.
  float fTime = 0;
  /// The time at which the receiver can be on his base, in seconds since the play began; 0 for a catch away from a
  /// base.
  float beforeDelay = 0;
  /// True if the receiver catches the ball where he stands, away from a base.
  bool OpenBaseCatch = false;
};

/// `fHeight` is the height at which the ball is released.
Throw CalculateThrow(const DefenseAI& thrower, const DefenseAI& receiver, Vec3 vBasePos, float fThrowPower,
                     float fHeight);
/// The angle, in degrees, at which a throw is back at the height of its release after about `distance` metres.
float FlatThrowAngle(float distance, float speed);
/// True for underhand throws over a few metres; not for the quick one, `THROW_TOSS11`.
constexpr bool IsToss(E_DEF_THROW_TYPE_NEW motion) {
  using enum E_DEF_THROW_TYPE_NEW;
  return motion >= THROW_TOSS2 && motion <= THROW_TOSS10;
}
/// The seconds that a toss is in the air.
float TossTime(float distance);
/// Seconds that a throw needs for `Dist` metres, with air resistance; not a number if it falls short.
float GetDistanceTime(float Dist, float LHAngle, float speed);
/// Decides at random whether a throw of this length reaches the base on one bounce.
bool CheckOneBoundThrowCondition(DEFENSE_ACTION_BASE targetBase, float fDist);
/// Seconds until the ball can be at base 1 to 4; infinite if nobody is going to catch it.
float CalcExpectedThrowTime(int nBase);

/// True while the user can tell a fielder where to throw: somebody is still running, and the fielder has the ball or is
/// about to get it.
bool AwaitsThrowOrder();
/// The bases to which a throw would put a runner out. If there is none, the base where a throw may at least stop a
/// runner.
std::vector<DEFENSE_ACTION_BASE> BasesWorthAThrow();

bool SomeoneOnBase(DEFENSE_ACTION_BASE base);
/// Gives all fielders their jobs, except the one who plays the batted ball.
void SelectBaseCoverPlayer(const BallPhysics& Ball);
void SetPlayerBaseCover(const BallPhysics& Ball, DefenseAI& Player, DEFENSE_ACTION_BASE TargetBase,
                        E_BASE_COVER_LEVEL CoverLevel);

}  // namespace DefenseAIUtility
