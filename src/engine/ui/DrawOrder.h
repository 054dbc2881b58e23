#pragma once

#include "engine/scene/Object.h"

/// A shown object, as the panels above it place it on the screen.
struct Placed {
  Object* object;
  /// From the object's space to the screen's units.
  glm::mat3x2 toScreen;
  Rect clip;
  float alpha;
};

/// The shown objects that carry components, from back to front. Valid until the next call or change of the tree.
const std::vector<Placed>& DrawOrder();
