#pragma once

class DrawList;
class Texture;

/// Which part of an image shows if its `fillAmount` is below 1. That part grows from the left, from the bottom, or
/// clockwise from the top. A flip reverses the direction.
GAME_ENUM(FillDirection, uint8_t, None, Horizontal, Vertical, Radial)
GAME_ENUM(Flip, uint8_t, None, Horizontal, Vertical, Both)
/// How a picture is fitted into a box of another shape.
GAME_ENUM(Fit, uint8_t, Stretch, Contain, Cover)

/// How an image is put into a box.
struct ImageLook {
  Color color;
  Fit fit = Fit::Stretch;
  Flip flip = Flip::None;
  FillDirection fillDirection = FillDirection::None;
  float fillAmount = 1;
  const std::array<Color, 3>* channelColors = nullptr;
  bool glows = false;
};

/// A part of a texture. Its borders keep their size when it is stretched.
struct Image {
  const Texture* texture = nullptr;
  /// In pixels from the texture's top left corner.
  Rect source;
  Edges border;
  float pixelsPerUnit = 1;

  /// In units.
  Vec2 size() const { return source.size() / pixelsPerUnit; }
  bool isSliced() const { return border.left + border.top + border.right + border.bottom > 0; }
  void Draw(DrawList& list, Rect box, const ImageLook& look) const;
};
