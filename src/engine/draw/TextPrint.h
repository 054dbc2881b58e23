#pragma once

#include "engine/draw/DrawList.h"

class TextLayout;

/// How the letters of a text are coloured and dressed.
struct TextLook {
  /// Markup in the text replaces `color`. `top` and `bottom` are a gradient that tints the text, whichever colour it
  /// has.
  Color color, top, bottom;
  bool italic = false;
  Color effectColor;
  /// The width in units; 0 for no outline.
  float outline = 0;
  Vec2 shadow{0};

  bool operator==(const TextLook&) const = default;
};

/// Draws the text that a `TextLayout` has placed. Its glyphs are kept from frame to frame, until the text, its look or
/// its size on the screen changes.
class TextPrint {
 public:
  void Draw(DrawList& list, const TextLayout& layout, const TextLook& look, float alpha, float density);

 private:
  void Print(const TextLayout& layout);

  std::vector<GlyphQuad> quads_;
  Rect bounds_;
  TextLook look_;
  float scale_ = 0, lastScreenScale_ = 0;
  int64_t lastFrame_ = 0;
  int layoutRevision_ = -1, cacheGeneration_ = -1;
};
