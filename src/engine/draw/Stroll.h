#pragma once

#include "engine/anim/Gaits.h"
#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

class AnimatorController;

/// Smooths the sudden movements of a figure. One that the game puts elsewhere at once is drawn walking there, and one
/// that runs at full speed at once is drawn picking up speed. After a cut, each figure is drawn in its true place
/// again.
class Stroll : public Listed<Stroll> {
 public:
  /// Called once a frame. Draws each figure with this component where it has walked so far; `picture` then puts it
  /// back.
  static void MoveOnTheWay(bool isCut, OnePicture& picture);

  /// The part whose place counts as the figure's, such as its hips. It is needed if the clips carry the figure away
  /// from its object.
  Ref<Object> body;

 private:
  void OnEnable() override;
  void Follow(bool isCut);
  void CatchUp(Vec3 way, Vec3 ledBy);
  void Walk(Vec3 way, bool goesOn);
  void FindLegs();
  float SecondsToFallIn() const;
  void PutOnTheWay(OnePicture& picture) const;

  bool isSeen_ = false;
  /// All on the ground: where the figure's body was in the last frame (`place_`), where its object was (`spot_`), and
  /// the way from the body's true place to where it is drawn (`behind_`).
  Vec3 place_{0}, spot_{0}, behind_{0};
  /// How fast it is drawn moving, in metres a second.
  float pace_ = 0;
  /// From 0 to 1: how much the figure's pose is that of the walk.
  float walking_ = 0;
  Ptr<const AnimatorController> controller_;
  std::optional<Gaits> gaits_;
  std::vector<Ref<Object>> bones_;
};
