#include "match/physics/BallRollItem.h"

#include "match/physics/PhysicsUtil.h"

using namespace PhysicsUtil;

bool BallRollItem::AddConvertForce(const BallLaunch& launch) {
  *this = {};
  launch_ = launch;
  direction_ = AngleToXZNormal(launch.m_fLRDegree);
  m_fVelocity = launch.m_fForce / cfBallMass;
  m_fAcceleration = -launch.m_fForce;
  m_fImpactTime = -m_fVelocity / m_fAcceleration;
  m_v3ImpactPos = CalcPosition(m_fImpactTime);
  CheckImpactWallbyIntersect();
  if (std::isnan(m_fImpactTime)) {
    *this = {};
    return false;
  }
  m_fEndTime = launch.m_fStartTime + m_fImpactTime;
  return m_bUse = true;
}

Vec3 BallRollItem::CalcPosition(float fTime) const {
  float distance = (m_fVelocity + m_fAcceleration / 2 * fTime) * fTime;
  return {launch_.m_v3StartPos.x + direction_.x * distance, launch_.m_v3StartPos.y + cfBallImpactY,
          launch_.m_v3StartPos.z + direction_.z * distance};
}

float BallRollItem::CalcTimeFromDistance(float fDistance, float& fVelocity) const {
  fVelocity = std::sqrt(m_fVelocity * m_fVelocity + 2 * m_fAcceleration * fDistance);
  return (fVelocity - m_fVelocity) / m_fAcceleration;
}

float BallRollItem::CalcZPosTime(float fZPos) const {
  float speedLeft;
  return CalcTimeFromDistance(fZPos, speedLeft);
}

void BallRollItem::CheckImpactWallbyIntersect() {
  const Vec3 start = launch_.m_v3StartPos;
  auto wall = Match::Utility::IsBallCollideToObject(MakeLayer(SceneLayer::VisCollision), start, m_v3ImpactPos);
  if (!wall) return;
  Vec3 out = glm::reflect(glm::normalize(m_v3ImpactPos - start), wall->normal);
  // The ball comes back straighter from the padding of the fence than from other walls.
  if (wall->surface == MeshAttribute::FS_Fence) out += 2.f * wall->normal;

  float speed;
  m_bCollision = true;
  m_MAttribute = wall->surface;
  m_v3ImpactPos = wall->point;
  m_fImpactTime = CalcTimeFromDistance(glm::distance(start, wall->point), speed);
  m_fImpactForce = speed * cfBallMass;
  m_fImpactLRDegree = XZNormalAngle(Vec3(0), out);
}
