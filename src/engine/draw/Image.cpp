#include "engine/draw/Image.h"

#include "engine/draw/DrawList.h"

namespace {

/// An image with borders is drawn in three slices along each axis, of which only the middle one stretches. These are
/// the slices along one axis: where they stand in the box, and in the texture.
struct Slices {
  float place[4], texel[4];

  Slices(float from, float to, float texelFrom, float texelTo, float first, float last, float borderScale, bool flips) {
    if (flips) {
      std::swap(texelFrom, texelTo);
      std::swap(first, last);
    }
    float direction = texelFrom < texelTo ? 1 : -1;
    place[0] = from, place[1] = from + first * borderScale, place[2] = to - last * borderScale, place[3] = to;
    texel[0] = texelFrom, texel[1] = texelFrom + first * direction;
    texel[2] = texelTo - last * direction, texel[3] = texelTo;
  }

  void Crop(float from, float to) {
    if (from <= place[0] && to >= place[3]) return;
    const Slices whole = *this;
    for (int i = 0; i < 4; ++i) {
      place[i] = std::clamp(place[i], from, to);
      if (place[i] != whole.place[i]) texel[i] = whole.TexelAt(place[i]);
    }
  }

  float TexelAt(float at) const {
    int i = at < place[1] ? 0 : at <= place[2] ? 1 : 2;
    float length = place[i + 1] - place[i];
    return length > 0 ? std::lerp(texel[i], texel[i + 1], (at - place[i]) / length) : texel[i];
  }
};

Rect Around(Vec2 center, Vec2 size) { return {center - size * 0.5f, center + size * 0.5f}; }

void SetLength(Rect& rect, int axis, float length, bool fromEnd) {
  if (fromEnd) {
    rect.min[axis] = rect.max[axis] - length;
  } else {
    rect.max[axis] = rect.min[axis] + length;
  }
}

/// The scale at which the borders are drawn in a box of this size. All shrink alike, so that round corners stay round.
float BorderScale(const Image& image, Vec2 borders, Vec2 room) {
  float scale = 1 / image.pixelsPerUnit;
  // If only two opposite ends have borders, as on a pill, the scale follows the thickness of the box.
  if (borders.y == 0) scale = room.y / image.source.size().y;
  if (borders.x == 0) scale = room.x / image.source.size().x;
  if (borders.x > 0) scale = std::min(scale, room.x / borders.x);
  if (borders.y > 0) scale = std::min(scale, room.y / borders.y);
  return scale;
}

void Add(DrawList& list, const Slices& x, const Slices& y, uint32_t color) {
  for (int row = 0; row < 3; ++row) {
    for (int column = 0; column < 3; ++column) {
      if (y.place[row + 1] <= y.place[row] || x.place[column + 1] <= x.place[column]) continue;
      list.Add({{x.place[column], y.place[row]}, {x.place[column + 1], y.place[row + 1]}},
               {{x.texel[column], y.texel[row]}, {x.texel[column + 1], y.texel[row + 1]}}, color);
    }
  }
}

}  // namespace

void Image::Draw(DrawList& list, Rect box, const ImageLook& look) const {
  float amount = look.fillDirection == FillDirection::None ? 1 : std::min(look.fillAmount, 1.f);
  if (box.isEmpty() || !(amount > 0) || look.color.a <= 0) return;
  const bool flips[] = {look.flip == Flip::Horizontal || look.flip == Flip::Both,
                        look.flip == Flip::Vertical || look.flip == Flip::Both};

  // A hairline must not fall between two pixels.
  float pixel = 1 / list.pixelScale();
  Vec2 room = box.size();
  if (room.x < pixel || room.y < pixel) box = Around(box.center(), room = glm::max(room, pixel));

  Rect shown = box;
  if (look.fit != Fit::Stretch && !isSliced()) {
    Vec2 ratio = room / size();
    float scale = look.fit == Fit::Contain ? std::min(ratio.x, ratio.y) : std::max(ratio.x, ratio.y);
    box = Around(box.center(), size() * scale);
    shown = shown.Intersection(box);
  }

  Paint paint{.texture = texture};
  paint.shading.glows = look.glows;
  if (look.channelColors) paint.shading.channelColors = *look.channelColors;

  Edges edge = border;
  Vec2 borders(edge.left + edge.right, edge.top + edge.bottom);
  float borderScale = BorderScale(*this, borders, room);
  if (amount < 1 && look.fillDirection == FillDirection::Radial) {
    paint.shading.sweep = flips[0] != flips[1] ? -amount : amount;
    edge = {};
  } else if (amount < 1) {
    int axis = look.fillDirection == FillDirection::Vertical;
    float length = shown.size()[axis] * amount;
    SetLength(shown, axis, length, flips[axis]);
    // A bar is never shorter than its borders.
    if (borders[axis] > 0) SetLength(box, axis, std::max(length, borders[axis] * borderScale), flips[axis]);
  }
  if (!list.Begin(paint, shown)) return;

  Slices x(box.min.x, box.max.x, source.min.x, source.max.x, edge.left, edge.right, borderScale, flips[0]);
  Slices y(box.min.y, box.max.y, source.max.y, source.min.y, edge.bottom, edge.top, borderScale, flips[1]);
  x.Crop(shown.min.x, shown.max.x);
  y.Crop(shown.min.y, shown.max.y);
  Add(list, x, y, PackColor(look.color));
}
