/*
 * Turns widgets into batches of quads, one per draw call. Build sets the size and scale, then
 * Gather walks the placed widgets in drawing order; MoveTo sets the transform, clip and alpha that
 * the widget's Draw relies on. While drawing, a widget calls Begin to choose a batch and then Add
 * to append to it, whereas AddGlyphs calls Begin itself.
 */
#include "engine/draw/DrawList.h"

#include "engine/draw/GlyphCache.h"
#include "engine/ui/Camera.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Screen.h"
#include "engine/ui/Widget.h"

namespace {

/// A widget joins an earlier draw call with the same texture if that is among the last `kLookBack` calls.
constexpr size_t kLookBack = 16;

float Snap(float pixel) {
  // Truncation is much cheaper than floor. Nothing on the screen lies as far out as kFar.
  constexpr float kFar = 1 << 16;
  // Adding kFar makes the number positive, so that truncation rounds down: 2.6 becomes 65539.1,
  // then 65539, then 3; -2.6 becomes 65533.9, then 65533, then -3.
  return std::abs(pixel) < kFar ? static_cast<float>(static_cast<int>(pixel + (kFar + 0.5f))) - kFar : pixel;
}

Vec2 Snap(Vec2 pixel) { return {Snap(pixel.x), Snap(pixel.y)}; }

// An empty slot fits anything, so a picture without glyphs and a text without a texture can share
// a batch if their shading is equal.
bool CanShare(const Paint& a, const Paint& b) {
  return (!a.texture || !b.texture || a.texture == b.texture) && (!a.glyphs || !b.glyphs || a.glyphs == b.glyphs) &&
         a.shading == b.shading;
}

}  // namespace

uint32_t PackColor(const Color& color) {
  // Negative values and NaN fail the comparison and give 0; 0.5 gives 128.
  auto byte = [](float value) { return value > 0 ? static_cast<uint32_t>(std::min(value, 1.f) * 255 + 0.5f) : 0; };
  return byte(color.r) | byte(color.g) << 8 | byte(color.b) << 16 | byte(color.a) << 24;
}

void DrawList::Build() {
  pixelSize_ = Screen::pixelSize();
  pixelsPerUnit_ = Screen::pixelsPerUnit();
  background_ = Camera::Background();
  GlyphCache::Inst().Trim();
  Gather(DrawOrder());
}

void DrawList::Build(Object& panel, float pixelsPerUnit) {
  pixelSize_ = panel.box.size * pixelsPerUnit;
  pixelsPerUnit_ = pixelsPerUnit;
  Gather(DrawOrder(panel));
}

void DrawList::Gather(const std::vector<Placed>& order) {
  batchCount_ = 0;
  for (const Placed& placed : order) {
    if (!placed.widget || placed.alpha <= 0 || placed.clip.isEmpty()) continue;
    MoveTo(placed);
    if (!(pixelScale_ > 0)) continue;
    for (const auto& component : placed.object->components()) {
      // The cast is skipped for the widget already known; other widgets on the same object are
      // drawn with the same placement.
      Widget* widget = component.get() == placed.widget ? placed.widget : dynamic_cast<Widget*>(component.get());
      if (widget && widget->enabled()) Guarded("Drawing", [&] { widget->Draw(*this); });
    }
  }
}

void DrawList::MoveTo(const Placed& placed) {
  Vec2 center = Vec2(pixelSize_) * 0.5f;
  toPixels_ = placed.toScreen * pixelsPerUnit_;
  // Placements are measured from the middle of the screen, pixels from its bottom left corner: at
  // 800 by 600, the point 0, 0 lands on 400, 300.
  toPixels_[2] += center;
  clip_ = {Snap(placed.clip.min * pixelsPerUnit_ + center), Snap(placed.clip.max * pixelsPerUnit_ + center)};
  alpha_ = placed.alpha;
  isUpright_ = toPixels_[0].y == 0 && toPixels_[1].x == 0;
  pixelScale_ = std::sqrt(std::max(glm::dot(toPixels_[0], toPixels_[0]), glm::dot(toPixels_[1], toPixels_[1])));
}

Rect DrawList::ToPixels(const Rect& rect) const { return Bounds(toPixels_, rect); }

bool DrawList::Begin(const Paint& paint, const Rect& bounds) {
  Rect shown = ToPixels(bounds).Intersection(clip_);
  if (shown.isEmpty()) return false;
  bounds_ = bounds;
  batch_ = &BatchFor(paint, shown);
  batch_->bounds = batch_->bounds.Union(shown);
  // The batch may have been opened by a paint with this slot empty; filling it makes later paints
  // with another texture start their own batch.
  if (paint.texture) batch_->paint.texture = paint.texture;
  if (paint.glyphs) batch_->paint.glyphs = paint.glyphs;
  return true;
}

Batch& DrawList::BatchFor(const Paint& paint, const Rect& bounds) {
  // Joining an earlier batch draws the new quads before all batches after it. So the search stops
  // at the first batch that can't be joined and overlaps the new bounds, or the widget would slip
  // beneath it.
  for (size_t back = 1; back <= std::min(batchCount_, kLookBack); ++back) {
    Batch& batch = batches_[batchCount_ - back];
    if (batch.clip == clip_ && CanShare(batch.paint, paint)) return batch;
    if (!batch.bounds.Intersection(bounds).isEmpty()) break;
  }
  if (batchCount_ == batches_.size()) batches_.emplace_back();
  Batch& batch = batches_[batchCount_++];
  batch.paint = paint;
  batch.clip = clip_;
  batch.bounds = bounds;
  // Clearing keeps the memory of the quads for reuse.
  batch.quads.clear();
  return batch;
}

void DrawList::Add(const Rect& place, const Rect& source, uint32_t color) {
  Vec2 origin = toPixels_[0] * place.min.x + toPixels_[1] * place.min.y + toPixels_[2];
  Vec2 right = toPixels_[0] * (place.max.x - place.min.x), up = toPixels_[1] * (place.max.y - place.min.y);
  // Edges on whole pixels are sharp. A widget that is being scaled keeps its exact edges, or it would tremble.
  if (isUpright_ && pixelScale_ == pixelsPerUnit_) {
    // The far corner is snapped rather than the size, so rectangles that share an edge still meet
    // without a gap.
    Vec2 far = Snap(toPixels_[0] * place.max.x + toPixels_[1] * place.max.y + toPixels_[2]);
    origin = Snap(origin);
    right.x = far.x - origin.x;
    up.y = far.y - origin.y;
  }
  batch_->quads.push_back({origin, right, up, source, color, color, alpha_, 0});
  // The product is 0 when the x axis is level or upright, so quarter turns don't count as slanted;
  // at 45 degrees it is half the squared scale.
  bool isSlanted = std::abs(toPixels_[0].x * toPixels_[0].y) > 1e-4f * pixelScale_ * pixelScale_;
  if (!isSlanted) return;
  // Only edges on the bounds given to Begin are softened. Seams between the pieces of one picture
  // stay hard, or they would show as lines.
  auto soft = [](float edge, float outer) -> uint8_t { return std::abs(edge - outer) < 0.01f ? 255 : 0; };
  batch_->quads.back().softEdges = {soft(place.min.x, bounds_.min.x), soft(place.min.y, bounds_.min.y),
                                    soft(place.max.x, bounds_.max.x), soft(place.max.y, bounds_.max.y)};
}

void DrawList::AddGlyphs(std::span<const GlyphQuad> glyphs, float glyphScale, const Rect& bounds, float alpha) {
  // Glyph places are already in pixels, so the label's scale is divided out: at 2 pixels per unit
  // and a glyphScale of 2, each step is one pixel long.
  Vec2 right = toPixels_[0] / glyphScale, up = toPixels_[1] / glyphScale;
  Vec2 origin = isUpright_ && pixelScale_ == glyphScale ? Snap(toPixels_[2]) : toPixels_[2];
  const GlyphPage* page = nullptr;
  for (const GlyphQuad& glyph : glyphs) {
    // Each change of page needs its own Begin. The bounds are the same for all glyphs, so if one
    // call sees nothing, the rest can be skipped.
    if (glyph.page != page && !Begin({.glyphs = page = glyph.page}, bounds)) return;
    Vec2 size = glyph.place.size();
    batch_->quads.push_back({origin + right * glyph.place.min.x + up * glyph.place.min.y, right * size.x, up * size.y,
                             glyph.source, glyph.topColor, glyph.bottomColor, alpha_ * alpha, 1});
  }
}
