#pragma once

#include "engine/draw/PaintedWidgets.h"

/// Remembers what is painted on each panel of the 3D scene.
class PaintedPanels {
 public:
  /// False when the picture shows just these widgets already.
  bool Replace(const Texture& picture, std::span<const Batch> widgets);
  void FreeUnused();

 private:
  std::map<std::weak_ptr<const Texture>, PaintedWidgets, std::owner_less<>> panels_;
};
