#pragma once

#include "engine/draw/DrawList.h"

/// What the pictures of the scene's panels show, since painting one again costs more than all that it changes.
class PaintedPanels {
 public:
  /// False when the picture shows just these widgets already.
  bool Replace(const Texture& picture, std::span<const Batch> widgets);
  void FreeUnused();

 private:
  struct Painted {
    std::vector<Batch> batches;
    /// Of those, to tell a new texture from one that was freed at its address.
    std::vector<std::weak_ptr<const Texture>> textures;
    /// Of the glyphs' pages.
    std::vector<int> revisions;
  };

  std::map<std::weak_ptr<const Texture>, Painted, std::owner_less<>> panels_;
};
