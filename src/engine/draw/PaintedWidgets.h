#pragma once

#include "engine/draw/DrawList.h"

/// Remembers what a picture shows, so that only the part that has changed is painted again.
class PaintedWidgets {
 public:
  /// Notes what the picture shows from now on. Returns the part that changes; empty if nothing does.
  Rect Replace(std::span<const Batch> widgets);

 private:
  bool HasSamePaint(int batch, const Batch& now) const;

  std::vector<Batch> batches_;
  /// The textures of the batches. A weak pointer tells a freed texture from a new one at the same address.
  std::vector<std::weak_ptr<const Texture>> textures_;
  int glyphGeneration_ = 0;
};
