#include "tests/support/TestPark.h"

#include "engine/draw/Handover.h"
#include "engine/draw/SteadyMotion.h"
#include "engine/draw/Struck.h"
#include "engine/physics/Collider.h"
#include "match/physics/Attribute.h"
#include "match/physics/PhysicsUtil.h"

namespace {

Vec3 Spot(float yaw, float distance) { return PhysicsUtil::AngleToXZNormal(yaw) * distance; }

/// Adds a strip of surface along a line. It faces up and inwards if the line runs clockwise, seen from above.
void AddBand(Object& park, SceneLayer layer, MeshAttribute surface, const std::vector<Vec3>& line, float bottom,
             float top, float outwards = 0) {
  auto low = [&](Vec3 point) { return point + kAxisUp * bottom; };
  auto high = [&](Vec3 point) { return point + kAxisUp * top + Normalized(point - Vec3(0, 0, 18.44f)) * outwards; };
  std::vector<Vec3> corners;
  for (size_t i = 1; i < line.size(); ++i) {
    Vec3 a = line[i - 1], b = line[i];
    corners.insert(corners.end(), {low(a), high(a), low(b), low(b), high(a), high(b)});
  }
  Ref<Object> band = Object::Create(NameOf(surface), park);
  band->layer = ToInt(layer);
  band->Add<Attribute>()->m_MeshAttrib = surface;
  band->Add<Collider>()->SetTriangles(std::move(corners));
}

}  // namespace

Ref<Object> TestPark::Build() {
  std::vector<Vec3> fence, rubber;
  for (int yaw = -45; yaw <= 45; yaw += 3) fence.push_back(Spot(yaw, kFenceDistance));
  for (int yaw = 0; yaw <= 360; yaw += 30) rubber.push_back(Vec3(0, 0, 18.44f) + Spot(yaw, 0.01f));
  const std::vector<Vec3> walls{
      fence.back(), fence.back() + Spot(135, 12), {0, 0, -17}, fence.front() + Spot(-135, 12), fence.front()};
  std::vector<Vec3> boundary = fence;
  boundary.insert(boundary.end(), walls.begin() + 1, walls.end());

  Ref<Object> park = Object::Create("TestPark");
  AddBand(*park, SceneLayer::VisCollision, MeshAttribute::FS_Fence, fence, 0, kFenceHeight);
  AddBand(*park, SceneLayer::VisCollision, MeshAttribute::HD_Cement, walls, 0, kFenceHeight);
  AddBand(*park, SceneLayer::VisCollision, MeshAttribute::HD_Stand, boundary, kFenceHeight, 20, 60);
  AddBand(*park, SceneLayer::InvCollision, MeshAttribute::HR_HomerunChecker, fence, kFenceHeight, 150);
  AddBand(*park, SceneLayer::Floor, MeshAttribute::MD_Mound, rubber, 0.23f, 0, 2.7f);
  Ref<Object> ball = Object::Create("BaseBall", park);
  ball->Add<SteadyMotion>();
  ball->Add<Handover>();
  ball->Add<Struck>();
  Object::Create("BallPos", park);
  return park;
}
