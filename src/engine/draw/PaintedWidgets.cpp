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

/// A batch is what one draw call paints: many rectangles (quads) with one texture. Returns the part of the picture that
/// changes if `b` is painted in place of `a`. The two may only differ in their quads.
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
  int before = Count(batches_), now = Count(widgets), first = 0;
  bool hasSameGlyphs = std::exchange(glyphGeneration_, GlyphCache::Inst().generation()) == glyphGeneration_;
  auto compare = [&](int old, int place) {
    if (!hasSameGlyphs || !HasSamePaint(old, widgets[place])) return false;
    Widen(changed, Difference(batches_[old], widgets[place]));
    return true;
  };
  // Compares the batches from both ends, because a widget that comes or goes leaves the batches before and after its
  // own as they were.
  while (first < std::min(before, now) && compare(first, first)) ++first;
  while (first < std::min(before, now) && compare(before - 1, now - 1)) --before, --now;
  for (int i = first; i < before; ++i) Widen(changed, batches_[i].bounds);
  for (int i = first; i < now; ++i) Widen(changed, widgets[i].bounds);
  if (changed.isEmpty()) return {};

  batches_.assign(widgets.begin(), widgets.end());
  textures_.clear();
  for (const Batch& batch : widgets) {
    const Texture* texture = batch.paint.texture;
    textures_.push_back(texture ? texture->weak_from_this() : std::weak_ptr<const Texture>());
  }
  return {glm::floor(changed.min), glm::ceil(changed.max)};
}

bool PaintedWidgets::HasSamePaint(int batch, const Batch& now) const {
  const Batch& before = batches_[batch];
  bool hasLostTexture = before.paint.texture && textures_[batch].expired();
  return !hasLostTexture && before.paint == now.paint && before.clip == now.clip;
}
