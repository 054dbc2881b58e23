#pragma once

#include "engine/anim/Gaits.h"
#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

class AnimatorController;

/// For a figure that the game may put elsewhere, or bring to full speed, at once. It is drawn walking to its new place,
/// or picking up speed as a runner does, unless the view is cut in that moment.
class Stroll : public Listed<Stroll> {
 public:
  /// Once a frame: moves every figure that has this component to where its feet have brought it.
  static void MoveOnTheWay(bool isCut, OnePicture& picture);

  /// The part that shows where the figure really is, such as its hips, if the clips that it plays carry it away from
  /// its object.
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
  /// On the ground: where the game had the figure's body and its object in the last frame, and how far from its true
  /// place the figure is drawn.
  Vec3 place_{0}, spot_{0}, behind_{0};
  /// How fast it is drawn moving, in metres a second.
  float pace_ = 0;
  /// From 0 to 1: how much the figure's pose is that of the walk.
  float walking_ = 0;
  Ptr<const AnimatorController> controller_;
  std::optional<Gaits> gaits_;
  std::vector<Ref<Object>> bones_;
};
