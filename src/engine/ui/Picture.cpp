/*
 * Draws a whole texture into the object's box: in one piece with the chosen fit, or as tiles once
 * `tiling` or `scroll` differs from its default. Without a texture it has no size and draws
 * nothing.
 */
#include "engine/ui/Picture.h"

#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"

COMPONENT(Picture)

void Picture::Describe(Fields& f) {
  Widget::Describe(f);
  FIELDS(texture, fit, flip, channelColors, glows);
}

Vec2 Picture::NaturalSize(float maxWidth) {
  if (!texture) return Vec2(0);
  Vec2 size = texture->size();
  // Shrinks in proportion but never enlarges: for a `maxWidth` of 100, a texture of 200 by 100
  // gets 100 by 50, and one of 50 by 50 stays as it is.
  return size * std::clamp(maxWidth / size.x, 0.f, 1.f);
}

void Picture::Draw(DrawList& list) {
  if (!texture) return;
  ImageLook look{.color = color,
                 .fit = fit,
                 .flip = flip,
                 .channelColors = channelColors ? &*channelColors : nullptr,
                 .glows = glows};
  if (tiling != Vec2(1) || scroll != Vec2(0)) return DrawTiles(list, look);
  Image{texture.get(), {Vec2(0), texture->size()}}.Draw(list, object().box.rect(), look);
}

void Picture::DrawTiles(DrawList& list, ImageLook look) const {
  // Each piece has to fill its part of the box, or gaps would show between the tiles.
  look.fit = Fit::Stretch;
  // `shown` is measured in tiles. A scroll of 0.25 with a tiling of 1 shows 0.25 to 1.25: the last
  // three quarters of tile 0, then the first quarter of tile 1.
  Rect box = object().box.rect(), shown{glm::fract(scroll), glm::fract(scroll) + tiling};
  auto inBox = [&](Vec2 at) { return box.min + (at - shown.min) / tiling * box.size(); };
  for (Vec2 tile(0); tile.y < shown.max.y; ++tile.y) {
    for (tile.x = 0; tile.x < shown.max.x; ++tile.x) {
      Rect piece = shown.Intersection({tile, tile + 1.f});
      Vec2 from = piece.min - tile, to = piece.max - tile, size = texture->size();
      // The texture's y runs against the box's, so the far edge `to.y` gives the smaller texture
      // coordinate.
      Image{texture.get(), {Vec2(from.x, 1 - to.y) * size, Vec2(to.x, 1 - from.y) * size}}.Draw(
          list, {inBox(piece.min), inBox(piece.max)}, look);
    }
  }
}

void ReadValue(std::string_view text, std::array<Color, 3>& value) {
  std::vector<std::string_view> words = Words(text);
  if (words.size() != value.size()) throw GameError("expected three colours");
  for (size_t i = 0; i < value.size(); ++i) ReadValue(words[i], value[i]);
}
