#include "engine/draw/PaintedWidgets.h"

#include "engine/draw/GlyphCache.h"
#include "engine/draw/Texture.h"

namespace {

void Widen(Rect& rect, const Rect& by) {
  if (!by.isEmpty()) rect = rect.isEmpty() ? by : rect.Union(by);
}

Rect PixelsOf(const Quad& quad) {
  Vec2 far = quad.origin + quad.right + quad.up, low = glm::min(quad.origin, far), high = glm::max(quad.origin, far);
  for (Vec2 corner : {quad.origin + quad.right, quad.origin + quad.up}) {
    low = glm::min(low, corner), high = glm::max(high, corner);
  }
  return {low, high};
}

/// Of two batches that differ at most in their quads.
Rect Difference(const Batch& a, const Batch& b) {
  Rect changed;
  for (size_t i = 0; i < std::max(a.quads.size(), b.quads.size()); ++i) {
    bool isInBoth = i < a.quads.size() && i < b.quads.size();
    if (isInBoth && a.quads[i] == b.quads[i]) continue;
    for (const Batch* batch : {&a, &b}) {
      if (i < batch->quads.size()) Widen(changed, PixelsOf(batch->quads[i]));
    }
  }
  return changed.Intersection(a.clip);
}

}  // namespace

Rect PaintedWidgets::Replace(std::span<const Batch> widgets) {
  Rect changed;
  bool hasSameGlyphs = std::exchange(glyphGeneration_, GlyphCache::Inst().generation()) == glyphGeneration_;
  for (size_t i = 0; i < std::max(widgets.size(), batches_.size()); ++i) {
    if (hasSameGlyphs && HasSamePaint(i, widgets)) {
      Widen(changed, Difference(batches_[i], widgets[i]));
      continue;
    }
    if (i < batches_.size()) Widen(changed, batches_[i].bounds);
    if (i < widgets.size()) Widen(changed, widgets[i].bounds);
  }
  if (changed.isEmpty()) return {};

  batches_.assign(widgets.begin(), widgets.end());
  textures_.clear();
  for (const Batch& batch : widgets) {
    const Texture* texture = batch.paint.texture;
    textures_.push_back(texture ? texture->weak_from_this() : std::weak_ptr<const Texture>());
  }
  return {glm::floor(changed.min), glm::ceil(changed.max)};
}

bool PaintedWidgets::HasSamePaint(size_t batch, std::span<const Batch> widgets) const {
  if (batch >= widgets.size() || batch >= batches_.size()) return false;
  const Batch &before = batches_[batch], &now = widgets[batch];
  bool hasLostTexture = before.paint.texture && textures_[batch].expired();
  return !hasLostTexture && before.paint == now.paint && before.clip == now.clip;
}
