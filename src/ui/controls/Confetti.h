#pragma once

#include "engine/scene/Component.h"

/// Lets copies of one sprite flutter down across its object, for as long as that shows.
class Confetti : public Component {
 public:
  void Describe(Fields& f) override;

 protected:
  void OnStart() override;

 private:
  /// A hidden child with a `TweenPosition` and a `TweenRotation`; each copy of it gets a way of its own.
  Ref<Object> piece;
  int count = 60;
  /// The field that it falls through, around the object's centre.
  Vec2 area{1100, 540};
  std::vector<Color> colors;
};
