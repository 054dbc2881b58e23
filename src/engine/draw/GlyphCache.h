#pragma once

#include "engine/draw/Face.h"

/// A square picture in which many glyphs stand side by side. The byte for each pixel says how much of it is covered.
struct GlyphPage {
  static constexpr int kSide = 1024;

  std::vector<uint8_t> coverage = std::vector<uint8_t>(kSide * kSide);
  /// Increases with every change.
  int revision = 0;
};

/// A glyph in the cache. Both rectangles are in pixels: `place` is where to draw it, relative to the letter's start on
/// the base line, and `source` is where it is on its page.
struct CachedGlyph {
  /// Null for a space.
  const GlyphPage* page = nullptr;
  Rect place, source;
};

/// The glyphs of all fonts, at the sizes in which they are on the screen.
class GlyphCache : public Singleton<GlyphCache> {
 public:
  /// Larger text is drawn from glyphs of this size.
  static constexpr int kLargestSize = 320;

  const CachedGlyph& Get(Face& face, uint32_t glyph, const GlyphLook& look);
  /// Starts afresh if too many pages have filled up. Call this between frames.
  void Trim();
  /// Increases when the cache starts afresh; glyphs that were taken before are gone then.
  int generation() const { return generation_; }

 private:
  struct Shelf {
    GlyphPage* page;
    glm::ivec2 next;
    int height;
  };

  Shelf& ShelfFor(glm::ivec2 size);

  std::unordered_map<uint64_t, CachedGlyph> glyphs_;
  std::deque<GlyphPage> pages_;
  std::vector<Shelf> shelves_;
  size_t usedPages_ = 0, pageLimit_ = 4;
  int nextShelfTop_ = GlyphPage::kSide, generation_ = 0;
  bool isFresh_ = false;
};
