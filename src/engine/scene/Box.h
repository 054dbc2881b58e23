#pragma once

#include "engine/base/Enum.h"
#include "engine/base/Math.h"

GAME_ENUM(Pivot, uint8_t, TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight)

/// (0, 0) at the bottom left to (1, 1) at the top right.
inline Vec2 PivotOffset(Pivot pivot) { return {ToInt(pivot) % 3 * 0.5f, 1 - ToInt(pivot) / 3 * 0.5f}; }

/// A wished width or height.
struct Extent {
  enum class Kind : uint8_t {
    Default,  // the content's size along the parent's row or column, else all the room
    Units,
    Fraction,  // of the parent's room
    Content,
  };
  Kind kind = Kind::Default;
  float value = 0;

  static Extent Units(float units) { return {Kind::Units, units}; }
  bool operator==(const Extent&) const = default;
};

struct Edges {
  float left = 0, top = 0, right = 0, bottom = 0;
};

GAME_ENUM(Flow, uint8_t, None, Row, Column)

/// The room that an object of the interface asks for, and the room that it got.
struct Box {
  std::array<Extent, 2> wish;
  /// The box's weight when the parent's row or column shares out the room that is left. At 0 it gets no share, unless
  /// it wishes for all the room.
  float share = 0;
  /// Where the box is placed if there is more room than it fills.
  Pivot anchor = Pivot::Center;
  /// The point of the box that is the object's origin, around which it turns and scales.
  Pivot pivot = Pivot::Center;
  Edges margin;
  /// Takes no part in the parent's flow and content size, and is placed in the parent's whole box.
  bool floating = false;

  Flow flow = Flow::None;
  /// Where the children's row or column stands when it does not fill the box.
  Pivot pack = Pivot::Center;
  Edges padding;
  float gap = 0;

  /// The layout's result. The object's local position counts from `origin`.
  Vec2 origin{0}, size{0};

  /// Names the attributes that a layout can give a box, besides the wished size.
  void Describe(class Fields& f);

  /// The layout's own notes. For each axis, `content` is the size of what is in the box, and by how much that could
  /// shrink with narrower texts (`give`). `measuredIn` is the number of the layout pass in which the axis was last
  /// measured, `widthsPlacedIn` that of the pass in which the children last got their widths.
  struct Need {
    float size, give;
  };
  std::array<Need, 2> content{};
  std::array<uint32_t, 2> measuredIn{};
  uint32_t widthsPlacedIn = 0;

  /// In the object's own space.
  Rect rect() const { return {-PivotOffset(pivot) * size, (1.f - PivotOffset(pivot)) * size}; }
};
