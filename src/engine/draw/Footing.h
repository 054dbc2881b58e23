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

  /// Something round that lies on the ground.
  struct Step {
    Vec3 middle;
    float radius;
  };
  /// While it is within reach, the foot that is nearest to it stands against its edge.
  std::optional<Step> touched;

 private:
  struct Leg {
    bool isStepping() const { return stepLeft > 0; }
    /// From where the clips have the foot.
    Vec3 WayTo(const Step& step) const;
    void Follow(float ground, bool mayStep);
    void Bend() const;

    Ref<Object> thigh, calf, foot, toe;
    /// Where the clips had them in the last frame, and how far from there they are drawn.
    Vec3 lastAnkle{0}, lastToe{0}, behind{0};
    /// How far from there it should be.
    Vec3 wanted{0};
    float stepLeft = 0;
  };

  void Follow();
  void ChooseTouchingFoot();

  std::vector<Leg> legs_;
};
