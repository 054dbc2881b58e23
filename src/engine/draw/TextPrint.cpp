#include "engine/draw/TextPrint.h"

#include "engine/draw/GlyphCache.h"
#include "engine/draw/TextLayout.h"

namespace {

/// Letters smaller than this, in pixels, are placed at quarters of a pixel. On whole pixels they would be unevenly
/// spaced.
constexpr float kSmallText = 28;

int Quarters(float pixels) { return static_cast<int>(std::floor(pixels * 4 + 0.5f)); }

}  // namespace

void TextPrint::Draw(DrawList& list, const TextLayout& layout, const TextLook& look, float alpha, float density) {
  if (!(layout.placedFontSize() > 0)) return;
  float wanted = std::min(list.pixelScale() * density, GlyphCache::kLargestSize / layout.placedFontSize());
  // While a tween scales the text, its present glyphs are used again. When the text comes to rest, it gets sharp ones.
  bool isScaling = wanted != lastScreenScale_ && Time::frame == lastFrame_ + 1;
  if (isScaling && wanted < scale_ * 1.3f && wanted > scale_ * 0.6f) {
    lastScreenScale_ = std::exchange(wanted, scale_);
  } else {
    lastScreenScale_ = wanted;
  }
  lastFrame_ = Time::frame;

  int generation = GlyphCache::Inst().generation();
  if (wanted != scale_ || layout.revision() != layoutRevision_ || generation != cacheGeneration_ || look != look_) {
    scale_ = wanted;
    layoutRevision_ = layout.revision();
    cacheGeneration_ = generation;
    look_ = look;
    Print(layout);
  }
  list.AddGlyphs(quads_, scale_, bounds_, alpha);
}

void TextPrint::Print(const TextLayout& layout) {
  quads_.clear();
  const float size = layout.placedFontSize() * scale_;
  const bool hasGradient = look_.top != look_.bottom;

  auto printAll = [&](bool isEffect, int outline, Vec2 offset) {
    for (const auto& [letter, place] : layout.placed()) {
      if (!letter->glyph.face) continue;
      int x = size < kSmallText ? Quarters(place.x * scale_) : Quarters(place.x * scale_ + 0.375f) & ~3;
      Vec2 pen = Vec2(x >> 2, std::floor(place.y * scale_ + 0.5f)) + offset;
      const CachedGlyph& glyph =
          GlyphCache::Inst().Get(*letter->glyph.face, letter->glyph.index,
                                 {std::max(Quarters(size), 4), outline, x & 3, letter->thickened, look_.italic});
      if (!glyph.page) continue;

      Color color = letter->color.value_or(look_.color);
      auto colorAt = [&](float height) {
        if (isEffect) return PackColor(look_.effectColor.WithAlpha(look_.effectColor.a * color.a));
        if (!hasGradient) return PackColor(color * look_.top);
        float part = std::clamp(height / (size * TextLayout::kCapHeight), 0.f, 1.f);
        return PackColor(color * Lerp(look_.bottom, look_.top, part));
      };
      uint32_t top = colorAt(glyph.place.max.y), bottom = hasGradient ? colorAt(glyph.place.min.y) : top;
      Vec2 width(layout.narrowing(), 1);
      Rect rect{glyph.place.min * width + pen, glyph.place.max * width + pen};
      bounds_ = quads_.empty() ? rect : bounds_.Union(rect);
      quads_.push_back({glyph.page, rect, glyph.source, top, bottom});
    }
  };

  if (look_.shadow != Vec2(0)) {
    Vec2 distance = glm::sign(look_.shadow) * glm::max(glm::round(glm::abs(look_.shadow) * scale_), 1.f);
    printAll(true, 0, {distance.x, -distance.y});
  }
  if (look_.outline > 0) printAll(true, std::clamp(Quarters(look_.outline * scale_), 1, 255), Vec2(0));
  printAll(false, 0, Vec2(0));
  if (!quads_.empty()) bounds_ = {bounds_.min / scale_, bounds_.max / scale_};
}
