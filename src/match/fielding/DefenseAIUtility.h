#pragma once

#include "match/fielding/DefenseTypes.h"

class BallPhysics;
class DefenseAI;

/// How a fielder's throw flies and how long it takes, and who covers which base.
namespace DefenseAIUtility {

struct Throw {
  Vec3 vTargetPos{0};
  float fThrowSpeed = 0;
  /// Degrees above the ground.
  float fTargetAngle = 0;
  /// Seconds in the air.
  float fTime = 0;
  /// When the receiver can be on his base, on the fielding clock; 0 for a catch in the open.
  float beforeDelay = 0;
  /// The receiver takes it where he is.
  bool OpenBaseCatch = false;
};

/// `fHeight` is that of the release.
Throw CalculateThrow(const DefenseAI& thrower, const DefenseAI& receiver, Vec3 vBasePos, float fThrowPower,
                     float fHeight);
/// The angle at which a throw is back at the height of its release after about half that distance.
float FlatThrowAngle(float distance, float speed);
/// Underhand, over a few metres; the quick one, 11, counts as a throw.
constexpr bool IsToss(E_DEF_THROW_TYPE_NEW motion) {
  using enum E_DEF_THROW_TYPE_NEW;
  return motion >= THROW_TOSS2 && motion <= THROW_TOSS10;
}
/// The seconds that a toss is in the air.
float TossTime(float distance);
/// The seconds that a throw takes against the air; not a number when it falls short.
float GetDistanceTime(float Dist, float LHAngle, float speed);
/// Draws whether a throw of that length comes in on one hop.
bool CheckOneBoundThrowCondition(DEFENSE_ACTION_BASE targetBase, float fDist);
/// Seconds from now until the ball can be at base 1 to 4; for ever while nobody is to catch it.
float CalcExpectedThrowTime(int nBase);

/// Somebody is still running, and the user's fielder who has the ball, or is about to, may hear where to throw it.
bool AwaitsThrowOrder();
/// Where his throw would put somebody out, or else where it may at least stop him.
std::vector<DEFENSE_ACTION_BASE> BasesWorthAThrow();

bool SomeoneOnBase(DEFENSE_ACTION_BASE base);
/// Gives all but the fielder who plays the batted ball their jobs.
void SelectBaseCoverPlayer(const BallPhysics& Ball);
void SetPlayerBaseCover(const BallPhysics& Ball, DefenseAI& Player, DEFENSE_ACTION_BASE TargetBase,
                        E_BASE_COVER_LEVEL CoverLevel);

}  // namespace DefenseAIUtility
