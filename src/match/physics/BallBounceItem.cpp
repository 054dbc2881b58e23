/*
 * Works out a single flight from formulas, so that the ball's place at a time, or the time of a
 * height or distance, can be asked for without stepping through the flight. AddForce comes first:
 * it sets the speeds, finds the landing on open ground, tests for the home run plane, and then
 * ends the flight at a surface or on the ground. The reflected angles it leaves are the launch
 * angles of the next flight. The queries read what these steps stored, so the order of the steps
 * matters.
 */
#include "match/physics/BallBounceItem.h"

#include "match/fielding/tables/DefenseConst_No_TBL.h"
#include "match/physics/PhysicsUtil.h"

using namespace PhysicsUtil;
using Match::Utility::IsBallCollideToObject;

namespace {

// A flight of 4 seconds is tested as 20 straight lines of 0.2 seconds each.
constexpr int kChords = 20;
constexpr float kFineChord = 0.1f;
constexpr float kHeightSampleTime = 0.05f;
constexpr int kMostHeightSamples = 999;

}  // namespace

// `launch` must not refer to this item's own `launch_`, which the reset clears before the copy is
// taken.
bool BallBounceItem::AddForce(const BallLaunch& launch, int BounceIdx) {
  *this = {};
  launch_ = launch;
  m_bIsThrowNoBoundBall = launch.bIsThrowBall && BounceIdx == 0;
  m_fGravity = m_bIsThrowNoBoundBall ? cfGravity_ThrowBall : cfGravity;
  forwardSpeed_ = launch.m_fForce / cfBallMass * std::cos(launch.m_fLHDegree * cfRadian);
  upwardSpeed_ = launch.m_fForce / cfBallMass * std::sin(launch.m_fLHDegree * cfRadian);
  m_fMaxTime = upwardSpeed_ / m_fGravity;

  // A ball that stays down gets a flight of no length that still counts as used, so the path can
  // go on from the same place and time.
  if (!CalcGroundImpactPos()) {
    launch_.slice.reset();
    contact_.point = m_v3ImpactPos = launch.m_v3StartPos;
    m_fImpactLRDegree = launch.m_fLRDegree;
    m_fEndTime = launch.m_fStartTime;
    return m_bUse = true;
  }
  // A launch that cannot reach the landing height has a NaN time, which passes the comparisons in
  // CalcGroundImpactPos and is refused here.
  if (!std::isfinite(m_fGroundImpactTime)) return false;

  // This must run while the end point is still the landing on open ground, because EndAt replaces
  // it.
  HomeRunWallCheck();
  if (auto contact = BallCollisionCheck()) {
    EndAt(*contact);
  } else if (!EndOnGround()) {
    return false;
  }
  m_fEndTime = launch.m_fStartTime + m_fImpactTime;
  return m_bUse = m_fImpactTime > 0;
}

/// Finds where the ball comes down; false if it stays on the ground.
bool BallBounceItem::CalcGroundImpactPos() {
  const float groundTime = CalcImpactTime(launch_.m_v3StartPos.y, cfBallImpactY);
  // A start 2.9 cm up truncates to 2 and counts as lying on the ground, unless the ball is sent
  // upwards.
  bool staysDown = TruncToInt(launch_.m_v3StartPos.y * 100) <= 2 && launch_.m_fLHDegree <= 0;
  if (staysDown || groundTime < 0.000001f) return false;
  // EndAt may shorten `m_fImpactTime` later, but the ground time stays, so a wall does not change
  // the curve of a slice.
  m_fImpactTime = m_fGroundImpactTime = groundTime;
  // The air may stop a lob, but must not blow it back.
  if (m_bIsThrowNoBoundBall) launch_.m_fAirResist = std::min(launch_.m_fAirResist, forwardSpeed_ / groundTime);
  // The drag must be settled before this. A lob with a forward speed of 6 and 2 seconds in the air
  // has its drag capped at 3 and lands with no forward speed left.
  m_v3ImpactPos = CalcPosition(groundTime);
  return true;
}

void BallBounceItem::CutAt(float fTime) {
  m_fEndTime = fTime;
  m_bOutFence = false;
  if (GetOverFenceTime() > fTime) m_bHomeRunChecker = false;
}

Vec3 BallBounceItem::CalcNoWind(float fTime) const {
  return {0, (upwardSpeed_ - m_fGravity / 2 * fTime) * fTime,
          (forwardSpeed_ - launch_.m_fAirResist / 2 * fTime) * fTime};
}

// Turns the whole flat arc about the start by the current angle; 0 degrees points along z. After
// the top, the height is held at or above that of the end point.
Vec3 BallBounceItem::CalcPosition(float fTime) const {
  Vec3 arc = CalcNoWind(fTime);
  float yaw = CalcSlice(fTime) * cfRadian, y = launch_.m_v3StartPos.y + arc.y;
  if (fTime > m_fMaxTime) y = std::max(y, m_v3ImpactPos.y);
  return {launch_.m_v3StartPos.x + std::sin(yaw) * arc.z, y, launch_.m_v3StartPos.z + std::cos(yaw) * arc.z};
}

// The turn grows with the square of the progress. With a slice of 10 degrees from half of a 4
// second flight and an LR of 20, the angle is 22.5 at 3 seconds and 30 at landing; an LR of -20
// ends at -30.
float BallBounceItem::CalcSlice(float fTime) const {
  if (!launch_.slice) return launch_.m_fLRDegree;
  float start = m_fGroundImpactTime * launch_.slice->m_fSlicePoint;
  // The second test also prevents a division by zero when the slice point is 1.
  if (fTime <= start || m_fGroundImpactTime <= start) return launch_.m_fLRDegree;
  float progress = std::min((fTime - start) / (m_fGroundImpactTime - start), 1.f);
  return launch_.m_fLRDegree + (launch_.m_fLRDegree < 0 ? -1 : 1) * launch_.slice->m_fSliceAngle * progress * progress;
}

// The larger root is the crossing on the way down: an upward speed of 10 under a gravity of 10
// returns to its start height after 2 seconds.
float BallBounceItem::CalcImpactTime(float fStartY, float fTargetY) const {
  return (upwardSpeed_ + std::sqrt(upwardSpeed_ * upwardSpeed_ - 2 * m_fGravity * (fTargetY - fStartY))) / m_fGravity;
}

// The smaller root is the first arrival: at speed 10 with drag 2, a distance of 16 takes (10 - 6)
// / 2 = 2 seconds.
float BallBounceItem::GetZPosTime(float fZPos) const {
  float air = launch_.m_fAirResist;
  if (air <= 0) return fZPos / forwardSpeed_;
  return (forwardSpeed_ - std::sqrt(forwardSpeed_ * forwardSpeed_ - 2 * air * fZPos)) / air;
}

Vec3 BallBounceItem::GetYPos(float fY, float& fTime) const {
  fTime = CalcImpactTime(launch_.m_v3StartPos.y, fY);
  return CalcPosition(fTime);
}

// The clamp makes the start the highest point of a ball sent downwards, and the wall that of a
// ball stopped while rising.
float BallBounceItem::GetMaxY() const { return CalcPosition(std::clamp(m_fMaxTime, 0.f, m_fImpactTime)).y; }

bool BallBounceItem::GetYPosTime(float yPos, float& fTime1, float& fTime2) const {
  auto firstSample = [&](float from, float to, bool isAbove) -> std::optional<float> {
    for (int i = 1; i <= kMostHeightSamples; ++i) {
      // The last sample is moved onto the end of the span, so 0 to 0.12 is tested at 0.05, 0.10
      // and 0.12. A result can be up to one sample late.
      float time = std::min(to, from + kHeightSampleTime * i), y = CalcPosition(time).y;
      if (isAbove ? y > yPos : y < yPos) return time;
      if (time == to) break;
    }
    return {};
  };
  auto rising = firstSample(0, m_fMaxTime, true), falling = firstSample(m_fMaxTime, m_fImpactTime, false);
  fTime1 = rising.value_or(-1);
  fTime2 = falling.value_or(-1);
  return rising && falling;
}

bool BallBounceItem::GetCatchableRange(float fHeight, float& start1, float& end1, float& start2, float& end2) const {
  start1 = start2 = 0;
  end1 = end2 = m_fImpactTime;
  // GetYPosTime writes the two inner limits directly. If a 2 second flight passes the height at
  // 0.3 and 1.7, the spans are 0 to 0.3 and 1.7 to 2.
  if (fHeight > GetMaxY() || GetYPosTime(fHeight, end1, start2)) return true;
  start1 = start2 = -1;
  end1 = end2 = std::numeric_limits<float>::max();
  return false;
}

/// When the ball has covered the distance to `point` over the ground; `otherwise` if it never does.
float BallBounceItem::TimeToReach(Vec3 point, float otherwise) const {
  // The level distance from the start is enough even for a slice, because CalcPosition turns the
  // arc without changing its length over the ground.
  float time = GetZPosTime(std::hypot(point.x - launch_.m_v3StartPos.x, point.z - launch_.m_v3StartPos.z));
  return std::isfinite(time) && time >= 0 ? time : otherwise;
}

/// Finds the first surface that the ball meets. The flight is checked in straight pieces, and the time of the contact
/// is rounded to a small part of a piece.
std::optional<BallBounceItem::Contact> BallBounceItem::CollisionCheck(int Mask, float fImpactTime) const {
  const float step = fImpactTime / kChords;
  Vec3 to = CalcPosition(0);
  for (int i = 0; i < kChords; ++i) {
    Vec3 from = std::exchange(to, CalcPosition((i + 1) * step));
    auto hit = IsBallCollideToObject(Mask, from, to);
    if (!hit) continue;

    Vec3 chord = to - from;
    float length = glm::length(chord);
    if (length < kFineChord) return Contact{*hit, (i + glm::distance(from, hit->point) / length) * step, chord};
    // On a chord of 1.05 m with a hit at 0.34 m there are 10 pieces and the hit lies in the
    // fourth, so the time is 0.4 of a step.
    int pieces = TruncToInt(length / kFineChord), piece = TruncToInt(glm::distance(from, hit->point) / kFineChord) + 1;
    if (piece <= pieces) return Contact{*hit, (i + static_cast<float>(piece) / pieces) * step, chord};
    // A hit in the rest beyond the last whole piece, such as at 1.02 m of 1.05 m, is moved back to
    // 1.0 m.
    hit->point = from + chord * (pieces * kFineChord / length);
    return Contact{*hit, (i + 0.9f) * step, chord};
  }
  return {};
}

void BallBounceItem::HomeRunWallCheck() {
  float span = TimeToReach(m_v3ImpactPos, m_fImpactTime);
  auto planeFirst = [&](int mask) {
    auto contact = CollisionCheck(mask, span);
    return contact && contact->hit.surface == MeshAttribute::HR_HomerunChecker ? contact : std::nullopt;
  };
  if (!planeFirst(MakeLayer(SceneLayer::InvCollision))) return;
  // With the visible surfaces added, the plane counts only if nothing solid is met before it.
  if (auto plane = planeFirst(MakeLayer(SceneLayer::InvCollision, SceneLayer::VisCollision))) {
    m_bHomeRunChecker = true;
    m_HomeRunPos = plane->hit.point;
    m_HomeRunTime = plane->time;
  }
}

std::optional<BallBounceItem::Contact> BallBounceItem::BallCollisionCheck() const {
  if (!launch_.bIsThrowBall) {
    // Level ground is already covered by CalcGroundImpactPos, so the floor matters here only for
    // the mound.
    auto floor = CollisionCheck(MakeLayer(SceneLayer::Floor), m_fGroundImpactTime);
    if (floor && floor->hit.surface == MeshAttribute::MD_Mound) return floor;
  }
  return CollisionCheck(MakeLayer(SceneLayer::VisCollision), m_fGroundImpactTime);
}

void BallBounceItem::EndAt(const Contact& contact) {
  contact_ = contact.hit;
  m_v3ImpactPos = contact.hit.point;
  m_bFenceCollision = contact.hit.surface != MeshAttribute::MD_Mound;
  CalcReflectDir(contact.direction, contact.hit.normal, false);
  m_fImpactTime = contact.time;
  // The time from the distance is finer than the rounded `contact.time`, which remains only if the
  // distance has no valid time.
  if (float time = TimeToReach(contact.hit.point, -1); time >= 0) {
    // Stopping just short keeps the next flight on this side of the surface.
    m_fImpactTime = time * 0.999f;
    m_v3ImpactPos = CalcPosition(m_fImpactTime);
  }
}

bool BallBounceItem::EndOnGround() {
  contact_.point = m_v3ImpactPos;
  Vec3 arrival = m_v3ImpactPos - CalcPosition(m_fImpactTime - 0.1f);
  // A zero vector has no direction to normalize, so the flight is refused.
  if (arrival == Vec3(0)) return false;
  CalcReflectDir(arrival, {0, 1, 0}, true);
  return true;
}

void BallBounceItem::CalcReflectDir(Vec3 v3Direction, Vec3 v3Normal, bool bGroundReflect) {
  Vec3 out = glm::reflect(glm::normalize(v3Direction), v3Normal);
  float level = std::hypot(out.x, out.z), rise = out.y;
  if (bGroundReflect && !launch_.bIsThrowBall) {
    level *= DefenseConst_No_TBL::Ground_Bound_Angle_Correction_X;
    rise *= DefenseConst_No_TBL::Ground_Bound_Angle_Correction_Y;
  }
  // The first bounce of a throw leaves at half the angle: a reflection at 30 degrees becomes 15.
  m_fImpactLHDegree = std::atan2(rise, level) * cfRad2Angle * (m_bIsThrowNoBoundBall ? 0.5f : 1);
  m_fImpactLRDegree = XZNormalAngle(Vec3(0), out);
}
