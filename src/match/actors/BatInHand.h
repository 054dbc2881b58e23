#pragma once

class Object;

namespace Match {

class Player;

/// Where a batter has his bat.
struct BatInHand {
  explicit BatInHand(const Object& hand);
  /// Finds the bat by the batter's lower hand, which is the left one of a right-hander.
  explicit BatInHand(const Player& batter);

  /// The point of the barrel that is nearest to a pitch. `pitch` is where the ball crosses the plate: metres to the
  /// right of its middle, as the umpire sees it, and metres up.
  Vec3 BarrelNear(Vec2 pitch) const;

  /// Where the bat is gripped, and the direction from there to its tip, as a vector of length 1.
  Vec3 grip, way;
};

}  // namespace Match
