#pragma once

#include "engine/ui/Sprite.h"

class Texture;

/// Shows a whole texture.
class Picture : public Widget {
 public:
  /// In layouts, `texture` is a path.
  void Describe(Fields& f) override;
  Vec2 NaturalSize(float maxWidth) override;
  void Draw(DrawList& list) override;

  Ptr<Texture> texture;
  Fit fit = Fit::Contain;
  Flip flip = Flip::None;
  /// How often the texture repeats across the box, and by how many of its own widths and heights it is moved.
  Vec2 tiling{1}, scroll{0};
  /// When set, the texture's red, green and blue are masks that these three colours fill.
  std::optional<std::array<Color, 3>> channelColors;
  /// Adds its light to what is behind it.
  bool glows = false;

 private:
  void DrawTiles(DrawList& list, ImageLook look) const;
};

void ReadValue(std::string_view text, std::array<Color, 3>& value);
