#pragma once

#include "match/physics/Attribute.h"

/// Where a ball met a surface of the stadium.
struct SurfaceHit {
  Vec3 point{0}, normal{0};
  MeshAttribute surface = MeshAttribute::Max;
  int targetID = 0;
};

/// Uses rays to find the walls, the stands and the floor of the stadium. The floor is all that can be reached from
/// centre field without crossing a wall.
namespace Match::Utility {

inline const Vec3 kFloorTestStart{0, 0.2f, 65};

/// True if `pos` is on the floor: there is no wall between it and `startPos`, and no stand above or below it. Without
/// `startPos`, centre field is used. `collisionPos` is set to the foot of the wall in between, or to zero if there is
/// none.
bool IsFloor(Vec3 startPos, Vec3 pos, Vec3& collisionPos);
bool IsFloor(Vec3 pos, Vec3& collisionPos);
bool IsFloor(Vec3 pos);
/// These look only for a wall in between, not for a stand.
bool IsFloor_NotCheckFromSky(Vec3 startPos, Vec3 pos, Vec3& collisionPos);
bool IsFloor_NotCheckFromSky(Vec3 pos, Vec3& collisionPos);
bool IsFloor_NotCheckFromSky(Vec3 pos);

/// True if no wall or stand hides one place from the other.
bool IsInSight(Vec3 from, Vec3 to);

/// True if a ball that rests here is on a wall or in the stands.
bool BallOutSide(Vec3 endPos);
/// Finds the first surface between two points. A collider without an `Attribute` isn't a surface, but hides what lies
/// behind it.
std::optional<SurfaceHit> IsBallCollideToObject(int ObjectMask, Vec3 startPos, Vec3 endPos, bool CheckSphere = false);
/// The distance from `pos` to the fence behind it, as seen from home plate.
float GetFenseDistance(Vec3 pos);

}  // namespace Match::Utility
