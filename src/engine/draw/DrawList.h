#pragma once

class Texture;
struct GlyphPage;
struct Placed;

/// Red is in the lowest byte.
uint32_t PackColor(const Color& color);

/// What is done to a texture's colours beyond tinting them.
struct Shading {
  std::optional<std::array<Color, 3>> channelColors;
  bool glows = false;
  /// The part of the picture that is shown, as if a clock's hand uncovered it from the top: 1 is all of it. Below 0 the
  /// hand turns anticlockwise.
  float sweep = 1;

  bool operator==(const Shading&) const = default;
};

/// What quads are painted with: `texture` for pictures and `glyphs` for text, so that both can share a draw call.
struct Paint {
  const Texture* texture = nullptr;
  const GlyphPage* glyphs = nullptr;
  Shading shading;

  bool operator==(const Paint&) const = default;
};

/// A parallelogram in pixels from the screen's bottom left corner, as the graphics card gets it.
struct Quad {
  Vec2 origin, right, up;
  /// The texels at the origin and at the opposite corner.
  Rect source;
  uint32_t topColor, bottomColor;
  float alpha, isGlyph;
  /// Left, bottom, right, top: 255 where a slanted edge needs smoothing.
  std::array<uint8_t, 4> softEdges{};

  bool operator==(const Quad&) const = default;
};

/// A glyph in whole pixels from its label's origin.
struct GlyphQuad {
  const GlyphPage* page;
  Rect place, source;
  uint32_t topColor, bottomColor;
};

/// One draw call.
struct Batch {
  Paint paint;
  /// In pixels.
  Rect clip, bounds;
  std::vector<Quad> quads;

  bool operator==(const Batch&) const = default;
};

/// All that a frame shows, gathered into few draw calls without touching the graphics card.
class DrawList {
 public:
  /// Lets every shown widget draw itself, from back to front.
  void Build();
  /// Lets every shown widget below a panel of the 3D scene draw itself. The panel's box takes the place of the screen.
  void Build(Object& panel, float pixelsPerUnit);
  std::span<const Batch> batches() const { return {batches_.data(), batchCount_}; }
  glm::ivec2 pixelSize() const { return pixelSize_; }
  const Color& background() const { return background_; }

  // The widget that is drawing calls these; rectangles are in its object's space.

  /// How many pixels one unit of the widget's object covers.
  float pixelScale() const { return pixelScale_; }
  bool Shows(const Rect& bounds) const { return !ToPixels(bounds).Intersection(clip_).isEmpty(); }
  /// Call this before `Add`. False when nothing within `bounds` can be seen.
  bool Begin(const Paint& paint, const Rect& bounds);
  void Add(const Rect& place, const Rect& source, uint32_t color);
  /// The glyphs were made for `glyphScale` pixels per unit.
  void AddGlyphs(std::span<const GlyphQuad> glyphs, float glyphScale, const Rect& bounds, float alpha);

 private:
  void Gather(const std::vector<Placed>& order);
  void MoveTo(const Placed& placed);
  Rect ToPixels(const Rect& rect) const;
  Batch& BatchFor(const Paint& paint, const Rect& bounds);

  /// Unused batches stay at the end, so that the next frame need not allocate their memory.
  std::vector<Batch> batches_;
  size_t batchCount_ = 0;
  glm::ivec2 pixelSize_{0};
  float pixelsPerUnit_ = 1;
  Color background_;

  Batch* batch_ = nullptr;
  glm::mat3x2 toPixels_{1};
  Rect clip_, bounds_;
  float alpha_ = 1, pixelScale_ = 1;
  bool isUpright_ = true;
};
