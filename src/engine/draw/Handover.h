#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// For a thing that goes from hand to hand. It leaves a hand where that is drawn, and joins the way that it really
/// goes. The game may put it into a hand at once: unless the view is cut in that moment, it is drawn on its way there,
/// as fast as it came.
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
