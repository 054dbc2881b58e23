#pragma once

#include "engine/scene/Listed.h"

class Collider;

/// Where a cast met a collider; the normal is of unit length and faces the cast.
struct RayHit {
  Vec3 point{0}, normal{0};
  /// How far the ray, or the centre of the sphere, had come.
  float distance = 0;
  Collider* collider = nullptr;
};

/// A cast sends a ray or a sphere through the scene, and returns the nearest hit. It meets only colliders whose
/// object's layer has its bit in `layerMask`.
namespace Physics {

std::optional<RayHit> Raycast(Vec3 from, Vec3 to, int layerMask);
std::optional<RayHit> SphereCast(Vec3 from, Vec3 to, float radius, int layerMask);

}  // namespace Physics

/// Triangles that casts can hit while their object is shown. They move with the object, but the first cast after a move
/// is slow, because it builds their search tree anew.
class Collider : public Listed<Collider> {
 public:
  Collider();
  ~Collider() override;
  void Describe(Fields& f) override;

  /// Three corners for each triangle, in the object's space. Only the side that (b - a) x (c - a) points to is hit.
  void SetTriangles(std::vector<Vec3> corners);

 private:
  friend class Cast;
  struct Tree;

  /// The triangles where they stand now; null without any.
  Tree* CurrentTree();

  std::vector<Vec3> corners_;
  std::unique_ptr<Tree> tree_;
};
