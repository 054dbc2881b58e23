#include "match/physics/FieldRays.h"

#include "engine/physics/Collider.h"
#include "match/physics/Layers.h"

namespace Match::Utility {
namespace {

constexpr float kBallRadius = 0.077f;

std::optional<RayHit> WallBetween(Vec3 from, Vec3 to) {
  return Physics::Raycast(from, to, PhysicsUtil::MakeLayer(SceneLayer::VisCollision));
}

}  // namespace

bool IsFloor_NotCheckFromSky(Vec3 startPos, Vec3 pos, Vec3& collisionPos) {
  auto wall = WallBetween(startPos, {pos.x, kFloorTestStart.y, pos.z});
  collisionPos = wall ? Vec3(wall->point.x, 0, wall->point.z) : Vec3(0);
  return !wall;
}

bool IsFloor_NotCheckFromSky(Vec3 pos, Vec3& collisionPos) {
  return IsFloor_NotCheckFromSky(kFloorTestStart, pos, collisionPos);
}

bool IsFloor_NotCheckFromSky(Vec3 pos) {
  Vec3 unused;
  return IsFloor_NotCheckFromSky(pos, unused);
}

bool IsFloor(Vec3 startPos, Vec3 pos, Vec3& collisionPos) {
  return IsFloor_NotCheckFromSky(startPos, pos, collisionPos) && !WallBetween({pos.x, 10, pos.z}, {pos.x, -10, pos.z});
}

bool IsFloor(Vec3 pos, Vec3& collisionPos) { return IsFloor(kFloorTestStart, pos, collisionPos); }

bool IsFloor(Vec3 pos) {
  Vec3 unused;
  return IsFloor(pos, unused);
}

bool IsInSight(Vec3 from, Vec3 to) { return !WallBetween(from, to); }

bool BallOutSide(Vec3 endPos) { return WallBetween(endPos + Vec3(0, 1, 0), {endPos.x, 0, endPos.z}).has_value(); }

std::optional<SurfaceHit> IsBallCollideToObject(int ObjectMask, Vec3 startPos, Vec3 endPos, bool CheckSphere) {
  auto hit = CheckSphere ? Physics::SphereCast(startPos, endPos, kBallRadius, ObjectMask)
                         : Physics::Raycast(startPos, endPos, ObjectMask);
  Ref<Attribute> attribute = hit ? hit->collider->object().Get<Attribute>() : Ref<Attribute>();
  if (!attribute) return {};
  return SurfaceHit{hit->point, hit->normal, attribute->m_MeshAttrib, attribute->targetID};
}

float GetFenseDistance(Vec3 pos) {
  const Vec3 plate{0, 1, 0}, ground{pos.x, 0, pos.z};
  auto fence = WallBetween(plate, plate + Normalized(ground) * 150.f);
  return glm::distance(ground, fence ? fence->point : plate);
}

}  // namespace Match::Utility
