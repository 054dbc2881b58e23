/*
 * Casts rays and spheres against triangle meshes with Bullet's shapes alone, without a physics
 * world. A Cast goes through the running colliders and gives the tree of each to a Bullet
 * callback, which reports its hits back to the Cast, where the nearest is kept. A tree holds world
 * positions, so it is built on demand and again when the object or one above it has changed its
 * pose.
 */
#include "engine/physics/Collider.h"

#include <BulletCollision/CollisionShapes/btBvhTriangleMeshShape.h>
#include <BulletCollision/CollisionShapes/btSphereShape.h>
#include <BulletCollision/CollisionShapes/btTriangleMesh.h>
#include <BulletCollision/NarrowPhaseCollision/btRaycastCallback.h>

namespace {

btVector3 ToBullet(Vec3 v) { return {v.x, v.y, v.z}; }
Vec3 FromBullet(const btVector3& v) { return {v.x(), v.y(), v.z()}; }
btTransform PlacedAt(const btVector3& point) { return btTransform(btMatrix3x3::getIdentity(), point); }

struct Pose {
  explicit Pose(const Object& object)
      : position(object.localPosition), scale(object.localScale), rotation(object.localRotation) {}
  // Comparing bytes works because the struct holds nothing but floats, without padding. Zero and
  // minus zero count as different, which merely costs a rebuild.
  bool operator==(const Pose& other) const { return std::memcmp(this, &other, sizeof(Pose)) == 0; }

  Vec3 position, scale;
  Quat rotation;
};

}  // namespace

struct Collider::Tree {
  Tree(const std::vector<Vec3>& corners, Object& object) {
    // From the object up to its root, the order in which StillFits compares.
    for (Object* each = &object; each; each = each->parent().get()) poses.emplace_back(*each);
    Mat4 world = object.worldMatrix();
    bool isMirrored = glm::determinant(world) < 0;
    auto corner = [&](size_t i) { return ToBullet(Vec3(world * Vec4(corners[i], 1))); };
    for (size_t i = 0; i + 2 < corners.size(); i += 3) {
      // A mirroring matrix would turn the triangles inside out, so their last two corners are
      // swapped: i, i + 2, i + 1.
      mesh.addTriangle(corner(i), corner(i + 1 + isMirrored), corner(i + 2 - isMirrored));
    }
    shape = std::make_unique<btBvhTriangleMeshShape>(&mesh, true);
  }

  bool StillFits(Object& object) const {
    size_t level = 0;
    for (Object* each = &object; each; each = each->parent().get()) {
      // The chain of parents has grown, or a pose in it has changed. A shorter chain is caught
      // after the loop.
      if (level == poses.size() || poses[level++] != Pose(*each)) return false;
    }
    return level == poses.size();
  }

  /// The poses of the object and all above it when the tree was built.
  std::vector<Pose> poses;
  // The shape refers to this mesh and doesn't copy it, so the mesh stands first and is destroyed
  // last.
  btTriangleMesh mesh;
  std::unique_ptr<btBvhTriangleMeshShape> shape;
};

/// One ray or sphere on its way through the colliders, with the nearest hit so far.
class Cast {
 public:
  Cast(Vec3 from, Vec3 to) : from(ToBullet(from)), to(ToBullet(to)), length_(this->from.distance(this->to)) {}

  template <class Test>
  std::optional<RayHit> Run(int layerMask, Test test) {
    // A cast without length has no direction, and one that isn't finite can't be measured.
    if (!std::isfinite(length_) || length_ == 0) return {};
    for (Collider* collider : Collider::Running()) {
      // Bit n of the mask admits layer n. The `& 31` keeps the shift within the width of an int.
      if (!(layerMask >> (collider->object().layer & 31) & 1)) continue;
      current_ = collider;
      if (Collider::Tree* tree = collider->CurrentTree()) test(*tree->shape);
    }
    return nearest_;
  }

  // `share` is the part of the way covered: 0.25 of a length of 8 is a distance of 2. The best
  // share lasts from one collider to the next, so a farther hit never replaces a nearer one.
  // RayTest returns it to Bullet, which then passes over farther triangles.
  float Report(const btVector3& point, const btVector3& normal, float share) {
    if (share < share_) {
      share_ = share;
      nearest_ = RayHit{FromBullet(point), FromBullet(normal), share * length_, current_};
    }
    return share_;
  }

  // Declared before `length_`, which the constructor computes from them.
  const btVector3 from, to;

 private:
  float length_, share_ = 1;
  Collider* current_ = nullptr;
  std::optional<RayHit> nearest_;
};

namespace {

struct RayTest : btTriangleRaycastCallback {
  explicit RayTest(Cast& cast) : btTriangleRaycastCallback(cast.from, cast.to, kF_FilterBackfaces), cast(cast) {}
  btScalar reportHit(const btVector3& normal, btScalar share, int, int) override {
    return cast.Report(cast.from.lerp(cast.to, share), normal, share);
  }

  Cast& cast;
};

struct SphereTest : btTriangleConvexcastCallback {
  SphereTest(Cast& cast, const btSphereShape& sphere)
      : btTriangleConvexcastCallback(&sphere, PlacedAt(cast.from), PlacedAt(cast.to), btTransform::getIdentity(), 0),
        cast(cast) {}
  void processTriangle(btVector3* corners, int part, int index) override {
    // Leaves out triangles that face away from the movement or lie along it, as the ray test does
    // with back faces.
    btVector3 facing = (corners[1] - corners[0]).cross(corners[2] - corners[0]);
    if (facing.dot(cast.to - cast.from) < 0) btTriangleConvexcastCallback::processTriangle(corners, part, index);
  }
  btScalar reportHit(const btVector3& normal, const btVector3& point, btScalar share, int, int) override {
    // A share of 0 means that the sphere touches the triangle at its start, and such a contact
    // isn't kept as a hit.
    return share > 0 ? cast.Report(point, normal, share) : share;
  }

  Cast& cast;
};

}  // namespace

std::optional<RayHit> Physics::Raycast(Vec3 from, Vec3 to, int layerMask) {
  Cast cast(from, to);
  RayTest test(cast);
  return cast.Run(layerMask, [&](btBvhTriangleMeshShape& shape) { shape.performRaycast(&test, cast.from, cast.to); });
}

std::optional<RayHit> Physics::SphereCast(Vec3 from, Vec3 to, float radius, int layerMask) {
  Cast cast(from, to);
  btSphereShape sphere(radius);
  SphereTest test(cast, sphere);
  // Widens the search box around the path by the radius, or triangles beside the centre's line
  // would be missed.
  btVector3 extent(radius, radius, radius);
  return cast.Run(layerMask, [&](btBvhTriangleMeshShape& shape) {
    shape.performConvexcast(&test, cast.from, cast.to, -extent, extent);
  });
}

COMPONENT(Collider)

Collider::Collider() = default;
Collider::~Collider() = default;

void Collider::Describe(Fields& f) { f("corners", corners_); }

void Collider::SetTriangles(std::vector<Vec3> corners) {
  corners_ = std::move(corners);
  // StillFits compares only poses, so new corners must drop the old tree here.
  tree_.reset();
}

Collider::Tree* Collider::CurrentTree() {
  // Without one whole triangle there is no tree, and Cast::Run skips the collider.
  if (corners_.size() < 3) return nullptr;
  if (!tree_ || !tree_->StillFits(object())) tree_ = std::make_unique<Tree>(corners_, object());
  return tree_.get();
}
