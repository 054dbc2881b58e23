#pragma once

#include "engine/draw/PaintedWidgets.h"

/// Remembers what is painted on each panel, which is a board with widgets in the 3D scene, such as a scoreboard.
class PaintedPanels {
 public:
  /// Notes which widgets the panel's picture shows from now on. False if it shows exactly these already, and needn't be
  /// painted.
  bool Replace(const Texture& picture, std::span<const Batch> widgets);
  void FreeUnused();

 private:
  std::map<std::weak_ptr<const Texture>, PaintedWidgets, std::owner_less<>> panels_;
};
