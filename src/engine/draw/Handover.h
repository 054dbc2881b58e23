#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// Draws the flight of a thing that goes from hand to hand, such as the ball. The game puts it into a hand in one jump,
/// but it is drawn flying there, as fast as it came. When it leaves a hand, it is first drawn where that hand is drawn,
/// and then comes nearer to its true place. After a cut to another view it is drawn in its true place at once.
class Handover : public Listed<Handover> {
 public:
  /// Call this once a frame, after the hands have been moved. It moves every thing that has this component to where its
  /// flight has brought it.
  static void MoveOnTheWay(bool isCut, OnePicture& picture);

 private:
  void Follow(bool isCut, const OnePicture& picture);
  void FlyInto(Vec3 way);

  /// The number of the last frame in which it was shown.
  int drawing_ = 0;
  Ref<Object> holder_;
  /// Where the game had the thing in the last frame, and how far from its true place it is drawn now.
  Vec3 place_{0}, behind_{0};
  /// While a hand holds the thing: how far from its true place that hand is drawn.
  Vec3 aside_{0};
  // The direction of its last flight, and its speed in metres a second.
  Vec3 heading_{0};
  float speed_ = 0;
};
