/*
 * Casts rays and spheres along the z axis against triangle walls that stand across it, so that a
 * hit comes down to one number, its distance. The fixture builds the walls, and the casts follow
 * with no frame in between, so they must see the objects as they are at that moment.
 */
#include "engine/physics/Collider.h"
#include "tests/support/engine/EngineTest.h"

namespace {

class ColliderTest : public EngineTest {
 protected:
  /// Creates a wall at `z` that faces the origin.
  static Ref<Object> Wall(float z, int layer) {
    Ref<Object> wall = Object::Create("Wall");
    wall->layer = layer;
    wall->localPosition.z = z;
    wall->Add<Collider>()->SetTriangles({{-9, -9, 0}, {0, 9, 0}, {9, -9, 0}});
    return wall;
  }
  static float Reach(float from, float to, int mask = ~0) {
    auto hit = Physics::Raycast({0, 0, from}, {0, 0, to}, mask);
    return hit ? hit->distance : -1;
  }
};

TEST_F(ColliderTest, ARayMeetsTheNearestFrontInItsLayers) {
  Wall(8, 2);
  Ref<Object> near = Wall(5, 1);
  auto hit = Physics::Raycast(Vec3(0), {0, 0, 10}, ~0);
  ASSERT_TRUE(hit);
  EXPECT_EQ(&hit->collider->object(), near.get());
  EXPECT_EQ(hit->normal, Vec3(0, 0, -1));
  EXPECT_FLOAT_EQ(hit->point.z, 5);

  // The mask holds one bit per layer: 1 << 2 leaves out the nearer wall, which is in layer 1.
  EXPECT_FLOAT_EQ(Reach(0, 10, 1 << 2), 8);
  EXPECT_FLOAT_EQ(Reach(5, 10), 3) << "from the surface";
  EXPECT_EQ(Reach(0, 4.9f), -1) << "too short";
  EXPECT_EQ(Reach(10, 0), -1) << "from behind";
  EXPECT_EQ(Reach(5, 5), -1);
  EXPECT_EQ(Reach(0, NAN), -1);
}

TEST_F(ColliderTest, FollowsItsObjectAtOnce) {
  Ref<Object> parent = Object::Create("Parent"), wall = Wall(5, 1);
  wall->SetParent(parent);
  EXPECT_FLOAT_EQ(Reach(0, 10), 5);
  parent->localPosition.z = 2;
  // A negative scale mirrors the triangles and so reverses their winding, yet the front must still
  // stop the ray.
  parent->localScale.x = -1;
  EXPECT_FLOAT_EQ(Reach(0, 10), 7);
  Ref<Object> copy = Instantiate(wall);
  // The copy has no parent, so it stands at its local 5, before the wall at 7.
  EXPECT_FLOAT_EQ(Reach(0, 10), 5);
  Destroy(copy);
  parent->SetActive(false);
  EXPECT_EQ(Reach(0, 10), -1);
}

TEST_F(ColliderTest, ASphereStopsOneRadiusBeforeAWall) {
  Wall(5, 1);
  auto hit = Physics::SphereCast(Vec3(0), {0, 0, 10}, 0.5f, ~0);
  ASSERT_TRUE(hit);
  EXPECT_NEAR(hit->distance, 4.5f, 0.01f);
  EXPECT_NEAR(hit->point.z, 5, 0.01f);
  EXPECT_FALSE(Physics::SphereCast({0, 0, 10}, Vec3(0), 0.5f, ~0));
}

}  // namespace
