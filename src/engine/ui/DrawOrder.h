#pragma once

#include "engine/scene/Object.h"

class Widget;

/// Greater is in front.
struct DrawRank {
  int panelDepth = 0, panelOrder = 0, widgetDepth = 0;
  auto operator<=>(const DrawRank&) const = default;
};

/// A shown object, and where and how it is drawn.
struct Placed {
  Object* object;
  /// From the object's space to the screen's units.
  glm::mat3x2 toScreen;
  Rect clip;
  float alpha;
  /// Its first enabled widget, or null.
  Widget* widget = nullptr;
  DrawRank rank;
};

/// The smallest upright rectangle around a transformed one.
Rect Bounds(const glm::mat3x2& transform, const Rect& rect);

/// The shown objects that carry components, from back to front. Valid until the next call or change of the tree.
const std::vector<Placed>& DrawOrder();
/// The shown objects below `root` that carry components, from back to front. Their places count from the centre of the
/// root's box.
const std::vector<Placed>& DrawOrder(Object& root);
