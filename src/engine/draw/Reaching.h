#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// Brings a figure's open hand to a thing that flies into its reach, and keeps it there.
class Reaching : public Listed<Reaching> {
 public:
  /// Call this once a frame. It bends the arm of every figure that has this component, so that the hand gets to where
  /// it is wanted.
  static void BendArms(OnePicture& picture);

  /// Sets the object in the middle of the hand. The three above it have to be the hand, the forearm and the upper arm.
  void SetPalm(const Ref<Object>& palm);

  /// The thing that the figure means to catch, if any. The hand goes to it only while it flies and nobody holds it.
  Ref<Object> wanted;
  /// The thing that the palm touches, wherever that is; it has priority over `wanted`.
  Ref<Object> touched;

 private:
  void OnEnable() override;
  Vec3 WantedPull();
  void Bend() const;

  Ref<Object> palm_;
  /// Where the wanted thing was in the last frame, if it was in flight.
  std::optional<Vec3> flownFrom_;
  /// The wanted thing has flown into the hand, and is shown there until the game says that it is caught.
  bool holds_ = false;
  /// How the palm is moved from where the figure's clips have it to where it is shown.
  Vec3 pull_{0};
};
