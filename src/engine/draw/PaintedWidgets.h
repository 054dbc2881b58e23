#pragma once

#include "engine/draw/DrawList.h"

/// What a picture shows, since painting it again costs more than finding out what has changed.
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
