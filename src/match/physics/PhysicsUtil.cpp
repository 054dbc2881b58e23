/*
 * Works out how balls fly and where a player can meet them, with plain ballistics and no state of
 * its own. Directions on the ground are yaws in degrees, 0 along z and 90 along x. Launches are
 * solved from a distance and a time, and the curve of a batted ball is blended from table values.
 * The nearest-point functions project a player onto the line of the ball's path.
 */
#include "match/physics/PhysicsUtil.h"

#include "engine/physics/Collider.h"
#include "match/physics/BallPhysics.h"
#include "match/physics/tables/SliceBattedBallTBL.h"

namespace PhysicsUtil {
namespace {

using enum SliceBattedBallData;

Vec2 Ground(Vec3 v) { return {v.x, v.z}; }

/// From -180 to 180.
float Heading(Quat facing) { return XZNormalAngle(Vec3(0), facing * Vec3(0, 0, 1)); }

// Without drag the forward speed is constant, and the upward speed must cover both the rise and
// the fall. Gravity 4.905, rise 0, distance 20 and time 1 give 20 forward and 2.45 upward, so a
// speed of 20.15 at 7 degrees. `time` must not be 0.
void LaunchByTime(float gravity, float rise, float distance, float time, float& speed, float& degree) {
  float forward = distance / time, upward = rise / time + time * gravity * 0.5f;
  speed = std::hypot(forward, upward);
  degree = std::atan2(upward, forward) * cfRad2Angle;
}

/// How far `v` reaches in the direction of `line`, forwards or backwards.
float Along(Vec2 line, Vec2 v) { return line == Vec2(0) ? std::abs(v.x) : std::abs(glm::dot(glm::normalize(line), v)); }

Vec3 OnLine(const BallPhysics& ball, float distance) { return ball.GetRotation() * Vec3(0, 0, distance); }

// A time of 0 or less means that the ball does not get that far. `point` is then not turned to the
// ball's direction, so check the result first.
bool PassesAt(const BallPhysics& ball, float distance, Vec3& point, float& time) {
  time = ball.GetZPosTime(distance);
  point = time > 0 ? OnLine(ball, distance) : Vec3(0, 0, distance);
  return time > 0;
}

float Slice(SliceBattedBallData key) { return SliceBattedBallTBL::GetData(key); }

struct Knot {
  float at, ratio;
};

Knot SliceKnot(SliceBattedBallData at, SliceBattedBallData ratio) { return {Slice(at), Slice(ratio)}; }

// Between the knots (100, 0.2) and (200, 0.6), a value of 150 gives 0.4. The two `at` must differ,
// as their difference is the divisor.
float Blend(Knot from, Knot to, float value) {
  return Lerp(from.ratio, to.ratio, (value - from.at) / (to.at - from.at));
}

float Blend(Knot low, Knot base, Knot high, float value) {
  return value > base.at ? Blend(base, high, value) : Blend(low, base, value);
}

}  // namespace

float GetAngleXZ(Vec3 p1, Vec3 p2) {
  Vec2 a = glm::normalize(Ground(p1)), b = glm::normalize(Ground(p2));
  // Rounding can push the dot product just past 1, where `acos` would give NaN.
  float angle = std::acos(std::clamp(glm::dot(a, b), -1.f, 1.f)) * cfRad2Angle;
  return a.x * b.y - a.y * b.x > 0 ? angle : -angle;
}

float XZNormalAngle(Vec3 p1, Vec3 p2) { return std::atan2(p2.x - p1.x, p2.z - p1.z) * cfRad2Angle; }

Vec3 AngleToXZNormal(float a) { return {std::sin(a * cfRadian), 0, std::cos(a * cfRadian)}; }

Vec3 RotateVectorToAngle(Vec3 v, float a) {
  float sine = std::sin(a * cfRadian), cosine = std::cos(a * cfRadian);
  return {cosine * v.x - sine * v.z, 0, cosine * v.z + sine * v.x};
}

// The mean of two yaws lies on the arc that does not cross 180 degrees; the other arc's middle is
// opposite. From 170 to -170 the mean is 0: right for a left turn, while a right turn (`bLeft`
// true) passes through 180.
Vec3 CalcMidRotPosition(Quat qStart, Quat qEnd, bool bLeft) {
  float start = Heading(qStart), end = Heading(qEnd);
  return AngleToXZNormal((start + end) / 2 + ((start < end) == bLeft ? 0 : 180));
}

float CalcImpactTime(float fVel, float fDegree, float fStartY, float fTargetY) {
  float upward = fVel * std::sin(fDegree * cfRadian);
  // What is under the root of the quadratic; below 0 the throw peaks too low. The larger root is
  // the later crossing, on the way down.
  float square = upward * upward - 2 * cfGravity_ThrowBall * (fTargetY - fStartY);
  return square < 0 ? std::numeric_limits<float>::max() : (upward + std::sqrt(square)) / cfGravity_ThrowBall;
}

void CalcDegreeAndVel_ByTime2(float fDist, float fTime, float& fVel, float& fDegree) {
  CalcDegreeAndVel_ByTime(0, fDist, fTime, fVel, fDegree);
}

void CalcDegreeAndVel_ByTime(float fHeigthDiff, float fDist, float fTime, float& fVel, float& fDegree) {
  LaunchByTime(cfGravity_ThrowBall, fHeigthDiff, fDist, fTime, fVel, fDegree);
}

void CalcDegreeAndVel_ByTime_HitBall(float fHeigthDiff, float fDist, float fTime, float& fVel, float& fDegree) {
  LaunchByTime(cfGravity, fHeigthDiff, fDist, fTime, fVel, fDegree);
  // Speed times mass is the converted force: 40 m/s gives 5.8, and a raw force of about 342.
  fVel = RevertForce(fVel * cfBallMass);
}

float GetFenceImpactDistance(Vec3 startPos, float fLRAngle, Vec3& pos) {
  Vec3 far = startPos + AngleToXZNormal(fLRAngle) * 300.f;
  // The ray is level, so it runs at the height of `startPos`, and it ends after 300 units.
  auto fence = Physics::Raycast(startPos, far, MakeLayer(SceneLayer::VisCollision));
  pos = fence ? Vec3(fence->point.x, 0, fence->point.z) : Vec3(0);
  return fence ? fence->distance : -1;
}

float CalculateHitBallSliceTimeRate(float hitForce) {
  // Outside its band a knot pair passes on the earlier result, so a later band wins where two
  // overlap, and a force outside them all gives 0. The half-open test also keeps an empty band
  // from dividing by 0.
  auto band = [&](Knot from, Knot to, float otherwise) {
    return from.at <= hitForce && hitForce < to.at ? Blend(from, to, hitForce) : otherwise;
  };
  float rate = band(SliceKnot(BATTING_ANGLE_POINT1_MIN_SPEED, BATTING_ANGLE_POINT1_RATIO),
                    SliceKnot(BATTING_ANGLE_POINT1_MAX_SPEED, BATTING_ANGLE_POINT2_RATIO), 0);
  rate = band(SliceKnot(BATTING_ANGLE_POINT2_MIN_SPEED, BATTING_ANGLE_POINT2_RATIO),
              SliceKnot(BATTING_ANGLE_POINT2_MAX_SPEED, BATTING_ANGLE_POINT2_RATIO), rate);
  return band(SliceKnot(BATTING_ANGLE_POINT3_MIN_SPEED, BATTING_ANGLE_POINT2_RATIO),
              SliceKnot(BATTING_ANGLE_POINT3_MAX_SPEED, BATTING_ANGLE_POINT3_RATIO), rate);
}

float CalculateHitBallSliceValue(float LHValue, float LRValue, float hitForce, bool bLeftBatter) {
  float byHeight = Blend(SliceKnot(BATTING_LH_ANGLE_MIN, BATTING_LH_ANGLE_MIN_RATIO),
                         SliceKnot(BATTING_LH_ANGLE_BASE, BATTING_LH_ANGLE_BASE_RATIO),
                         SliceKnot(BATTING_LH_ANGLE_MAX, BATTING_LH_ANGLE_MAX_RATIO), LHValue);
  float bySpeed = Blend(SliceKnot(BATTING_SPEED_MIN, BATTING_SPEED_MIN_RATIO),
                        SliceKnot(BATTING_SPEED_BASE, BATTING_SPEED_BASE_RATIO),
                        SliceKnot(BATTING_SPEED_MAX, BATTING_SPEED_MAX_RATIO), hitForce);
  Knot middle = SliceKnot(BATTING_LR_ANGLE_BASE, BATTING_LR_ANGLE_BASE_RATIO);
  bool isPulled = bLeftBatter ? LRValue > middle.at : LRValue < middle.at;
  Knot line = isPulled ? SliceKnot(BATTING_PULL_ANGLE, BATTING_PULL_ANGLE_RATIO)
                       : SliceKnot(BATTING_PUSH_ANGLE, BATTING_PUSH_ANGLE_RATIO);
  // A left-handed batter pulls to the other side of the field, so the line's angle changes its
  // sign.
  if (bLeftBatter) line.at = -line.at;
  return byHeight * bySpeed * Blend(middle, line, LRValue) * Slice(SLICE_BALL_BASE_ANGLE);
}

Vec3 GetNearestPosition2(const BallPhysics& ball, Vec3 playerPos) {
  Vec3 rest = ball.GetPosition(ball.GetLiveTime());
  // Both distances are measured from the origin, not along the ball's path.
  if (glm::length(rest) < glm::length(playerPos)) return rest;
  return OnLine(ball, Along(Ground(ball.GetImpactPosition(0)), Ground(playerPos)));
}

Vec3 GetNearestPosition(const BallPhysics& ball, int index, Vec3 playerPos, float& fballTime) {
  float distance = Along(Ground(ball.GetImpactPosition(index)), Ground(playerPos));
  // The time is passed on unchecked, unlike in the overload that returns a bool.
  fballTime = ball.GetZPosTime(index, distance);
  return OnLine(ball, distance);
}

bool GetNearestPosition(const BallPhysics& ball, Vec3 playerPos, Vec3& v3NearPos, float& fballTime) {
  return PassesAt(ball, Along(Ground(ball.GetImpactPosition(0)), Ground(playerPos)), v3NearPos, fballTime);
}

}  // namespace PhysicsUtil
