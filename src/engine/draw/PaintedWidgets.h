#pragma once

#include "engine/draw/DrawList.h"

/// Remembers what a picture shows, so that only the part that has changed is painted again.
class PaintedWidgets {
 public:
  /// The pixels that these widgets change; empty when the picture shows just them.
  Rect Replace(std::span<const Batch> widgets);

 private:
  bool HasSamePaint(int batch, const Batch& now) const;

  std::vector<Batch> batches_;
  /// The textures of those widgets, to tell a new one from one that was freed at the same address.
  std::vector<std::weak_ptr<const Texture>> textures_;
  int glyphGeneration_ = 0;
};
