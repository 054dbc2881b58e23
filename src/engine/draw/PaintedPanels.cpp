#include "engine/draw/PaintedPanels.h"

#include "engine/draw/GlyphCache.h"
#include "engine/draw/Texture.h"

bool PaintedPanels::Replace(const Texture& picture, std::span<const Batch> widgets) {
  std::vector<int> revisions;
  for (const Batch& batch : widgets) revisions.push_back(batch.paint.glyphs ? batch.paint.glyphs->revision : 0);
  auto [place, isNew] = panels_.try_emplace(picture.weak_from_this());
  Painted& painted = place->second;
  bool hasLostOne = std::ranges::any_of(painted.textures, [](const auto& texture) { return texture.expired(); });
  bool isSame = revisions == painted.revisions && std::ranges::equal(widgets, painted.batches);
  if (!isNew && !hasLostOne && isSame) return false;

  painted = {{widgets.begin(), widgets.end()}, {}, std::move(revisions)};
  for (const Batch& batch : widgets) {
    if (batch.paint.texture) painted.textures.push_back(batch.paint.texture->weak_from_this());
  }
  return true;
}

void PaintedPanels::FreeUnused() {
  std::erase_if(panels_, [](const auto& entry) { return entry.first.expired(); });
}
