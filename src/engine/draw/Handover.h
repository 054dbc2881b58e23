#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// For a thing that the game may put into a hand at once. Unless the view is cut in that moment, it is drawn on its way
/// there, as fast as it came.
class Handover : public Listed<Handover> {
 public:
  /// Once a frame: moves every such thing to where its flight has brought it.
  static void MoveOnTheWay(bool isCut, OnePicture& picture);

  /// Shows another of its kind on its way to that hand, whatever becomes of this one meanwhile; but not while this one
  /// is seen.
  void SendAnother(Vec3 from, const Ref<Object>& hand);
  /// It leaves a hand again, and is seen where it is.
  void LeaveHand();

 private:
  struct Toss {
    Vec3 from;
    Ref<Object> hand;
    /// From 0 to 1.
    float progress = 0;
  };

  void Follow(bool isCut);
  void FollowToss(Vec3 place);

  /// Of the drawings, the last in which it was shown.
  int drawing_ = 0;
  Ref<Object> holder_;
  /// Where it really was in the last frame, and how far from there it is drawn.
  Vec3 place_{0}, behind_{0};
  // As it came; the speed is in metres a second.
  Vec3 heading_{0};
  float speed_ = 0;
  std::optional<Toss> toss_;
};
