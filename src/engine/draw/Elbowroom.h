#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

/// For a figure that the game may put where another stands. The two are drawn side by side, and brush past each other.
class Elbowroom : public Listed<Elbowroom> {
 public:
  /// Moves every such figure out of the others' way.
  static void MoveApart(OnePicture& picture);

  /// How far from its true place it was drawn.
  Vec3 aside() const { return aside_; }

  /// Where the figure really is, if its clips carry it away from its object.
  Ref<Object> body;
  /// Where it rather stands, from its true place.
  Vec3 liking{0};
  /// Metres a second at which it goes there.
  float pace = 1;

 private:
  void OnEnable() override;
  void MakeWay(Elbowroom& other);

  Vec3 place_{0}, aside_{0};
};
