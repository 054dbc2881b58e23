#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

class Animator;

/// For a thing that a figure throws or strikes, such as the ball. The game moves it without regard to where the hand or
/// the bat is. So it is drawn on a path that meets them, and soon after that in its true place again.
class Struck : public Listed<Struck> {
 public:
  /// Once a frame: puts every object with this component where the picture should show it.
  static void MeetBlows(OnePicture& picture);

  /// Draws the thing so that it is at `place` at the moment of the striker's next blow. Unless `SetOut` is called by
  /// then, the blow has missed.
  void Await(const Ref<Animator>& striker, Vec3 place);
  /// Call this when the game has just sent the thing on its way: in this frame it is drawn at `place`.
  void SetOut(Vec3 place);
  /// Draws the thing on its true way again.
  void Forget();

 private:
  void OnEnable() override;
  Vec3 PlaceInPicture();

  Ref<Animator> striker_;
  /// The striker has begun the blow.
  bool isComing_ = false;
  float awaited_ = 0;
  Vec3 drawn_{0}, meeting_{0};
  /// How far from its true way the thing was drawn when it set out, and how many seconds ago that was.
  Vec3 aside_{0};
  float sinceThen_ = 0;
};
