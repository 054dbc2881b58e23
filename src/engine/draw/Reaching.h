#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// Brings a figure's open hand to a thing that flies into its reach, and keeps it there.
class Reaching : public Listed<Reaching> {
 public:
  /// Once a frame: bends the arm of every such figure to where its hand is wanted.
  static void BendArms(OnePicture& picture);

  /// The middle of the hand, whose forearm and upper arm are the bones above it; the arm goes back when it changes.
  void SetPalm(const Ref<Object>& palm);

  /// What he means to catch, as long as it flies by itself; none while he has no such thing in mind.
  Ref<Object> wanted;
  /// What the palm goes to wherever it is.
  Ref<Object> touched;

 private:
  void OnEnable() override;
  Vec3 WantedPull();
  void Bend() const;

  Ref<Object> palm_;
  /// Where the wanted thing was in the last frame, if it was in flight.
  std::optional<Vec3> flownFrom_;
  /// It has flown into the hand, where it is seen until the game has it caught.
  bool holds_ = false;
  /// How far from its clip's place the palm is drawn.
  Vec3 pull_{0};
};
