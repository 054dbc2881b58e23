#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// For a figure that the game may put where another stands. The two are drawn side by side, and brush past each other.
class Elbowroom : public Listed<Elbowroom> {
 public:
  /// Moves every such figure out of the others' way.
  static void MoveApart(OnePicture& picture);

  /// Where it is drawn, on the ground.
  Vec3 place() const;

  /// Where the figure really is, if its clips carry it away from its object.
  Ref<Object> body;
  /// Where it rather stands, from its true place.
  Vec3 liking{0};
  /// Metres a second at which it goes there.
  float pace = 1;

 private:
  void OnEnable() override;
  Vec3 truePlace() const;
  void MakeWay(Elbowroom& other);

  /// `aside_` is how far from its true place it is drawn.
  Vec3 place_{0}, aside_{0};
};
