#pragma once

#include "engine/draw/PaintedWidgets.h"

/// Remembers what is painted on each panel, which is a board with widgets in the 3D scene, such as a scoreboard.
class PaintedPanels {
 public:
  /// Notes that these widgets are painted on the panel's picture now; false if it shows just them already.
  bool Replace(const Texture& picture, std::span<const Batch> widgets);
  void FreeUnused();

 private:
  std::map<std::weak_ptr<const Texture>, PaintedWidgets, std::owner_less<>> panels_;
};
