#include "engine/draw/GlyphCache.h"

const CachedGlyph& GlyphCache::Get(Face& face, uint32_t glyph, const GlyphLook& look) {
  uint64_t key = face.id();
  for (auto [value, bits] : {std::pair<int, int>(glyph, 16),
                             {look.size, 12},
                             {look.outline, 8},
                             {look.shift, 2},
                             {look.bold, 1},
                             {look.italic, 1}}) {
    key = key << bits | value;
  }
  auto [entry, isNew] = glyphs_.try_emplace(key);
  CachedGlyph& cached = entry->second;
  if (!isNew) return cached;

  GlyphBitmap bitmap = face.Rasterize(glyph, look);
  // An empty pixel all around keeps the edges soft when the glyph is turned or scaled.
  glm::ivec2 size = bitmap.size + 2;
  if (bitmap.coverage.empty() || std::max(size.x, size.y) > GlyphPage::kSide) return cached;

  Shelf& shelf = ShelfFor(size);
  glm::ivec2 at = shelf.next;
  shelf.next.x += size.x;
  for (int y = 0; y < bitmap.size.y; ++y) {
    std::copy_n(&bitmap.coverage[y * bitmap.size.x], bitmap.size.x,
                &shelf.page->coverage[(at.y + 1 + y) * GlyphPage::kSide + at.x + 1]);
  }
  ++shelf.page->revision;

  Vec2 bottomLeft(bitmap.corner.x - 1, bitmap.corner.y + 1 - size.y);
  return cached = {shelf.page, {bottomLeft, bottomLeft + Vec2(size)}, {{at.x, at.y + size.y}, {at.x + size.x, at.y}}};
}

GlyphCache::Shelf& GlyphCache::ShelfFor(glm::ivec2 size) {
  int height = (size.y + 7) / 8 * 8;
  for (Shelf& shelf : shelves_) {
    if (shelf.height == height && shelf.next.x + size.x <= GlyphPage::kSide) return shelf;
  }
  if (nextShelfTop_ + height > GlyphPage::kSide) {
    if (usedPages_ == pages_.size()) pages_.emplace_back();
    std::ranges::fill(pages_[usedPages_++].coverage, 0);
    // From now on all new glyphs go to the new page. Glyphs that appear together then mostly share a page, and can be
    // drawn with one call.
    shelves_.clear();
    nextShelfTop_ = 0;
  }
  shelves_.push_back({&pages_[usedPages_ - 1], {0, nextShelfTop_}, height});
  nextShelfTop_ += height;
  return shelves_.back();
}

void GlyphCache::Trim() {
  // If the cache was emptied at the last call, it now holds only the last frame's glyphs. The limit has to be above
  // that, or the cache would be emptied in every frame.
  if (std::exchange(isFresh_, false)) pageLimit_ = std::max(pageLimit_, usedPages_ + 1);
  if (usedPages_ <= pageLimit_) return;
  glyphs_.clear();
  shelves_.clear();
  usedPages_ = 0;
  nextShelfTop_ = GlyphPage::kSide;
  isFresh_ = true;
  ++generation_;
}
