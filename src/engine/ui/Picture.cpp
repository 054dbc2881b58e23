#include "engine/ui/Picture.h"

#include "engine/draw/Texture.h"

COMPONENT(Picture)

void Picture::Describe(Fields& f) {
  Widget::Describe(f);
  FIELD(texture);
  FIELD(fit);
  FIELD(flip);
  FIELD(channelColors);
  FIELD(glows);
}

Vec2 Picture::NaturalSize(float maxWidth) {
  if (!texture) return Vec2(0);
  Vec2 size = texture->size();
  return size * std::clamp(maxWidth / size.x, 0.f, 1.f);
}

void Picture::Draw(DrawList& list) {
  if (!texture) return;
  Image{texture.get(), {Vec2(0), texture->size()}}.Draw(list, object().box.rect(),
                                                        {.color = color,
                                                         .fit = fit,
                                                         .flip = flip,
                                                         .channelColors = channelColors ? &*channelColors : nullptr,
                                                         .glows = glows});
}

void ReadValue(std::string_view text, std::array<Color, 3>& value) {
  std::vector<std::string_view> words = Words(text);
  if (words.size() != value.size()) throw GameError("expected three colours");
  for (size_t i = 0; i < value.size(); ++i) ReadValue(words[i], value[i]);
}
