#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// Keeps a figure's feet where they stand while the game turns or shifts it and its clips blend. A foot that is left
/// too far behind takes a step.
class Footing : public Listed<Footing> {
 public:
  /// Once a frame: bends the legs of every such figure to where its feet are.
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
  /// Whether the nearer foot is put against the slab's edge instead, while that is within reach.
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
    /// Where the clips had ankle and toe in the last frame, and how far from there they are drawn.
    Vec3 lastAnkle{0}, lastToe{0}, behind{0};
    /// How far from there they should be drawn.
    Vec3 wanted{0};
    float stepLeft = 0;
    /// How far the slab raises the foot.
    float raised = 0;
  };

  void Follow();
  void KeepBeside();

  std::vector<Leg> legs_;
};
