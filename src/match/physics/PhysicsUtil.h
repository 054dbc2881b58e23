#pragma once

#include "match/physics/Layers.h"

class BallPhysics;

/// The constants and formulas of the ball's flight. LR is a yaw from centre field towards first base and LH an
/// elevation, both in degrees. The force of the bat has a scale of its own, and is called raw. `ConvertForce` turns it
/// into a converted force, which is the ball's speed times its mass.
namespace PhysicsUtil {

constexpr float cfGravity = 9.81f;
/// Until its first bounce a throw falls half as fast, which keeps it flat.
constexpr float cfGravity_ThrowBall = 4.905f;
constexpr float cfAirResist = 3;
constexpr float cfRadian = 0.017453292f, cfRad2Angle = 57.295776f;
constexpr float cfBallMass = 0.145f;
constexpr float cfUnitForce = 160, cfUnitConvertForce = 2.71f;
/// The height at which the ball meets the ground.
constexpr float cfBallImpactY = 0.02f;
constexpr int cfBallImpactCount = 5, cfBallRollCount = 3;

// The share of its force that a ball keeps after a bounce, and after rolling into a wall.
constexpr float cfBoundNormal = 0.7f, cfBoundWire = 0.3f, cfBoundCement = 0.3f, cfBoundStand = 0.3f,
                cfBoundFence = 0.8f, cfBoundWeb = 0.4f, cfBoundMound = 0.7f, cfThrowFirstBound = 0.8f;
constexpr float cfRollingNormal = 0.85f, cfRollingFence = 0.55f;
/// The share of its force that a ball keeps after a bounce at an angle of 0, 15, 30 and 90 degrees.
constexpr float cfBoundAtten1 = 0.98f, cfBoundAtten2 = 0.84f, cfBoundAtten3 = 0.56f, cfBoundAtten4 = 0.28f;

constexpr float ConvertForce(float fForce) { return fForce * cfUnitConvertForce / cfUnitForce; }
constexpr float RevertForce(float fForce) { return fForce * cfUnitForce / cfUnitConvertForce; }

/// The angle between two directions on the ground, in degrees; positive if `p2` lies to the left of `p1`.
float GetAngleXZ(Vec3 p1, Vec3 p2);
/// The yaw of the direction from `p1` to `p2`.
float XZNormalAngle(Vec3 p1, Vec3 p2);
Vec3 AngleToXZNormal(float a);
/// Turns `v` to the left by `a` degrees, although a yaw counts to the right, and sets its height to 0.
Vec3 RotateVectorToAngle(Vec3 v, float a);
/// The direction half-way through a turn from one facing to the other. In spite of its name, `bLeft` stands for a turn
/// to the right.
Vec3 CalcMidRotPosition(Quat qStart, Quat qEnd, bool bLeft);

/// The time at which a throw comes down through the height `fTargetY`; the largest float if it never gets that high.
float CalcImpactTime(float fVel, float fDegree, float fStartY, float fTargetY);
/// These find the speed and the angle of a throw that covers `fDist` metres in `fTime` seconds.
void CalcDegreeAndVel_ByTime2(float fDist, float fTime, float& fVel, float& fDegree);
void CalcDegreeAndVel_ByTime(float fHeigthDiff, float fDist, float fTime, float& fVel, float& fDegree);
/// Does the same for a batted ball, with `fVel` as a raw force.
void CalcDegreeAndVel_ByTime_HitBall(float fHeigthDiff, float fDist, float fTime, float& fVel, float& fDegree);

/// The distance to the fence in that direction, or -1 if there is none; `pos` gets the foot of the fence.
float GetFenceImpactDistance(Vec3 startPos, float fLRAngle, Vec3& pos);

/// The share of its flight after which a batted ball starts to curve.
float CalculateHitBallSliceTimeRate(float hitForce);
/// By how many degrees a batted ball curves towards the nearer foul line.
float CalculateHitBallSliceValue(float LHValue, float LRValue, float hitForce, bool bLeftBatter);

// The point of a batted ball's path over the ground that is nearest to a player, and when the ball passes it.
/// Gives the ball's resting point if the player stands beyond it.
Vec3 GetNearestPosition2(const BallPhysics& ball, Vec3 playerPos);
/// Looks only at flight `index`, where 0 is the one before the first bounce, and counts the time from its start.
Vec3 GetNearestPosition(const BallPhysics& ball, int index, Vec3 playerPos, float& fballTime);
/// False when the ball never gets there.
bool GetNearestPosition(const BallPhysics& ball, Vec3 playerPos, Vec3& v3NearPos, float& fballTime);

}  // namespace PhysicsUtil
