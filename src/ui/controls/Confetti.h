#pragma once

#include "engine/scene/Component.h"

/// Lets copies of one sprite flutter down across its object while the object is shown.
class Confetti : public Component {
 public:
  void Describe(Fields& f) override;

 protected:
  void OnStart() override;

 private:
  /// A hidden child with a `TweenPosition` and a `TweenRotation`; each copy of it falls along its own path.
  Ref<Object> piece;
  int count = 60;
  /// The area through which the pieces fall, around the object's centre.
  Vec2 area{1100, 540};
  std::vector<Color> colors;
};
