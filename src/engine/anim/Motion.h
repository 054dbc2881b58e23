#pragma once

#include "engine/services/Resources.h"

/// The bones that a motion turns, by the names of their objects. The first is the pelvis, which is also moved.
struct Skeleton {
  std::vector<std::string> names;
  /// For each bone its twin on the other side, or itself.
  std::vector<int> opposite;
};

/// Root motion: how a motion moves the figure as a whole. `way` leads over the ground, and `yaw` is the turn to the
/// right in degrees. Both are relative to where the figure stood and faced at the beginning.
struct RootStep {
  Vec3 way{0};
  float yaw = 0;
};

/// Evenly spaced poses of a skeleton. A moment is given as a fraction of the whole.
class Motion {
 public:
  static constexpr std::array extensions{".motion"};
  static Ptr<Motion> Decode(const AssetFile& file);

  Vec3 PelvisAt(float moment, bool mirrored) const;
  Quat RotationAt(float moment, int bone, bool mirrored) const;
  RootStep StepBetween(float from, float to, bool mirrored) const;

  /// Motions of the same bones share it.
  const Skeleton* skeleton = nullptr;
  float length = 0;
  /// The speed over the ground, in metres a second, at which the feet of a walk or another gait do not slide; 0 for
  /// other motions. The poses of a gait stay on one spot, and the root motion leads forwards at this speed.
  float groundSpeed = 0;

 private:
  struct Between {
    float Value(int column) const { return before[column] + (after[column] - before[column]) * part; }

    const float *before, *after;
    float part;
  };
  Between FramesAt(float moment) const;

  std::vector<float> values_;
  int frameCount_ = 0, frameSize_ = 0;
};

/// A motion, or a stretch of one, under the name by which an `AnimatorController` plays it. An `Animator` can play
/// another clip under the same name.
struct MotionClip {
  std::string name;
  /// Null for a clip that moves no bones, and only lasts for its `length`.
  Ptr<Motion> motion;
  /// In seconds; the motion is stretched to fit.
  float length = 1;
  float from = 0, to = 1;
  bool mirrored = false;
  /// True if the clip has no motion of its own, but shows the walk or run that suits the model's speed.
  bool isGait = false;
};
