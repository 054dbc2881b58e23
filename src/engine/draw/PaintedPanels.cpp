/*
 * Keys the records by weak pointer, so they neither keep a picture alive nor pass to a new one at
 * its address.
 */
#include "engine/draw/PaintedPanels.h"

#include "engine/draw/Texture.h"

bool PaintedPanels::Replace(const Texture& picture, std::span<const Batch> widgets) {
  auto [place, isNew] = panels_.try_emplace(picture.weak_from_this());
  // A new picture must be painted even without widgets, when the changed part is empty.
  return !place->second.Replace(widgets).isEmpty() || isNew;
}

void PaintedPanels::FreeUnused() {
  std::erase_if(panels_, [](const auto& entry) { return entry.first.expired(); });
}
