#include "match/physics/BallRollItem.h"

#include "match/physics/PhysicsUtil.h"

using namespace PhysicsUtil;

bool BallRollItem::AddConvertForce(const BallLaunch& launch) {
  *this = {};
  launch_ = launch;
  direction_ = AngleToXZNormal(launch.LR);
  m_fVelocity = launch.force / cfBallMass;
  m_fAcceleration = -launch.force;
  m_fImpactTime = -m_fVelocity / m_fAcceleration;
  m_v3ImpactPos = CalcPosition(m_fImpactTime);
  if (auto wall =
          Match::Utility::IsBallCollideToObject(MakeLayer(SceneLayer::VisCollision), launch.pos, m_v3ImpactPos)) {
    EndAt(*wall);
  }
  if (std::isnan(m_fImpactTime)) {
    *this = {};
    return false;
  }
  m_fEndTime = launch.time + m_fImpactTime;
  return m_bUse = true;
}

Vec3 BallRollItem::CalcPosition(float fTime) const {
  float distance = (m_fVelocity + m_fAcceleration / 2 * fTime) * fTime;
  return {launch_.pos.x + direction_.x * distance, launch_.pos.y + cfBallImpactY,
          launch_.pos.z + direction_.z * distance};
}

void BallRollItem::EndAt(const SurfaceHit& wall) {
  float distance = glm::distance(launch_.pos, wall.point);
  Vec3 out = glm::reflect(glm::normalize(m_v3ImpactPos - launch_.pos), wall.normal);
  // The padding of the fence takes the glance out of a ball.
  if (wall.surface == MeshAttribute::FS_Fence) out += 2.f * wall.normal;

  m_bCollision = true;
  m_MAttribute = wall.surface;
  m_v3ImpactPos = wall.point;
  m_fImpactTime = CalcZPosTime(distance);
  m_fImpactForce = SpeedAfter(distance) * cfBallMass;
  m_fImpactLRDegree = XZNormalAngle(Vec3(0), out);
}
