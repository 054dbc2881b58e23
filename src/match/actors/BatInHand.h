#pragma once

class Object;

namespace Match {

class Player;

/// Where a batter has his bat.
struct BatInHand {
  explicit BatInHand(const Object& hand);
  /// Looks at the batter's lower hand, which is the one nearer to the pitcher.
  explicit BatInHand(const Player& batter);

  /// The point of the barrel that is nearest to a pitch. `pitch` is where it crosses the plate: to the right of the
  /// plate's middle, and up.
  Vec3 BarrelNear(Vec2 pitch) const;

  /// Where the bat is gripped, and the direction from there to its tip, one metre long.
  Vec3 grip, way;
};

}  // namespace Match
