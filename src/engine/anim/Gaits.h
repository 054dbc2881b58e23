#pragma once

#include "engine/anim/Motion.h"

/// A looping motion on the spot for one way of moving, such as a walk or a sidestep.
struct Gait {
  Ptr<Motion> motion;
  /// The direction of the movement, in degrees to the right of where the figure faces.
  float heading = 0;
  bool mirrored = false;
};

/// The legs of a model that the game moves: picks the gait that suits its velocity, and plays it so that the feet grip.
class Gaits {
 public:
  /// The first is the standing pose. All gaits have the same bones, begin with the same foot, and must outlive this
  /// object.
  explicit Gaits(std::span<const Gait> gaits);

  /// `velocity` is as seen from the model.
  void Advance(float seconds, Vec3 velocity);
  /// Null without gaits; `Pelvis` and `Rotation` mean nothing then.
  const Skeleton* skeleton() const { return gaits_.empty() ? nullptr : gaits_.front().motion->skeleton; }
  Vec3 Pelvis() const;
  Quat Rotation(int bone) const;

 private:
  int Choose(Vec3 velocity) const;
  template <class Value, class Sample>
  Value Blend(Sample sample) const;

  std::span<const Gait> gaits_;
  std::vector<float> weights_;
  int chosen_ = 0;
  // Both go from 0 to 1: `stride_` through the stride of the walking gaits, `breath_` through the motion of the
  // standing pose.
  float stride_ = 0, breath_ = 0;
};
