#pragma once

#include "engine/draw/PaintedWidgets.h"

/// What the pictures of the scene's panels show.
class PaintedPanels {
 public:
  /// False when the picture shows just these widgets already.
  bool Replace(const Texture& picture, std::span<const Batch> widgets);
  void FreeUnused();

 private:
  std::map<std::weak_ptr<const Texture>, PaintedWidgets, std::owner_less<>> panels_;
};
