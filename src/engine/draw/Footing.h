#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// Keeps a figure's feet where they stand while the game turns or shifts the figure, and while its clips blend. A foot
/// that is left too far behind takes a step.
class Footing : public Listed<Footing> {
 public:
  /// Once a frame: bends the legs of every figure that has this component, so that its feet stay where they stand.
  static void PlantFeet(OnePicture& picture);

  /// Each bone is the child of the one before, and a knee bends about its own x axis.
  void AddLeg(Ref<Object> thigh, Ref<Object> calf, Ref<Object> foot, Ref<Object> toe);

  /// Something round and flat that lies on the ground, such as a base.
  struct Slab {
    Vec3 middle;
    float radius, height;
  };
  /// The slab nearby, if there is one. A foot that comes down on it stands on it.
  std::optional<Slab> slab;
  /// If true, the figure keeps its nearer foot against the edge of the slab, as long as that is within reach.
  bool staysBeside = false;

 private:
  struct Leg {
    bool isStepping() const { return stepLeft > 0; }
    /// The way from the foot, as its clips place it, to the edge of the slab.
    Vec3 WayToEdge(const Slab& slab) const;
    void Follow(float ground, bool mayStep);
    void StandOn(const std::optional<Slab>& slab);
    void Bend() const;

    Ref<Object> thigh, calf, foot, toe;
    /// `lastAnkle` and `lastToe` are where the clips had ankle and toe in the last frame. `behind` leads
    /// from the foot's place in the clips to the place where it is drawn.
    Vec3 lastAnkle{0}, lastToe{0}, behind{0};
    /// What `behind` is to become: the way to the edge of the slab if the foot is to touch that, else zero.
    Vec3 wanted{0};
    float stepLeft = 0;
    /// How far the slab raises the foot.
    float raised = 0;
  };

  void Follow();
  void KeepBeside();

  std::vector<Leg> legs_;
};
