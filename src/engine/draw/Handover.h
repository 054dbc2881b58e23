#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// For a thing that goes from hand to hand, such as the ball. When it leaves a hand, it starts where that hand is
/// drawn, and joins its true way. When the game puts it into a hand at once, it is drawn flying there as fast as it
/// came, unless the view is cut in that moment.
class Handover : public Listed<Handover> {
 public:
  /// Once a frame, after whatever moves the hands: moves every such thing to where its flight has brought it.
  static void MoveOnTheWay(bool isCut, OnePicture& picture);

 private:
  void Follow(bool isCut, const OnePicture& picture);
  void FlyInto(Vec3 way);

  /// The number of the last frame in which it was shown.
  int drawing_ = 0;
  Ref<Object> holder_;
  /// Where it was in the last frame, and how far from there it is drawn.
  Vec3 place_{0}, behind_{0};
  /// How far from its true place the hand is drawn that holds it.
  Vec3 aside_{0};
  // The direction of its last flight, and its speed in metres a second.
  Vec3 heading_{0};
  float speed_ = 0;
};
