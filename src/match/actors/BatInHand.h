#pragma once

class Object;

namespace Match {

class Player;

/// Where a batter has his bat.
struct BatInHand {
  explicit BatInHand(const Object& hand);
  /// In the lower hand, which is the one nearer to the pitcher.
  explicit BatInHand(const Player& batter);

  /// Of the part that hits, what is nearest to where a pitch comes by: to the right of the plate's middle, and up.
  Vec3 BarrelNear(Vec2 pitch) const;

  /// Where it is gripped, and the way from there to the tip, a metre long.
  Vec3 grip, way;
};

}  // namespace Match
