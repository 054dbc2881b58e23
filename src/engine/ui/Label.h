#pragma once

#include "engine/ui/Widget.h"

class Font;
class TextLayout;

GAME_ENUM(FontStyle, int, Normal, Bold, Italic, BoldAndItalic)
GAME_ENUM(LabelEffect, int, None, Shadow, Outline, Outline8)
/// How a text that is too large for its box is made to fit.
GAME_ENUM(Overflow, uint8_t, Shrink, Ellipsis)

/// Shows text, with "[RRGGBB]colour[-]" markup.
class Label : public Widget {
 public:
  Label();
  ~Label() override;

  /// In layouts, the text is `text` or `textId`, and `font` is a path.
  void Describe(Fields& f) override;
  Vec2 NaturalSize(float maxWidth) override;
  void Draw(DrawList& list) override;

  const std::string& text() const { return text_; }
  void SetText(Text text);
  /// The text as a person reads it, without markup.
  std::string shownText() const;
  /// The size of the text as it is laid out in the box now.
  Vec2 printedSize();
  /// For the caret: the places before each printed character and behind the last one, at half the height of the line.
  std::vector<Vec2> CaretStops();

  /// None means "Font/Body".
  Ptr<Font> font;
  float fontSize = 16;
  FontStyle fontStyle = FontStyle::Normal;
  Pivot align = Pivot::Center;
  /// Whether long lines break at the box's width.
  bool wrap = false;
  /// A text that would shrink below three fifths of its size ends in an ellipsis too.
  Overflow overflow = Overflow::Shrink;
  bool markup = true;
  /// Added between letters and between lines.
  Vec2 spacing{0};
  /// How many pixels a glyph has for each pixel on the screen: below 1 the text is coarser, but not smaller.
  float density = 1;

  bool gradient = false;
  Color gradientTop, gradientBottom{0.7f, 0.7f, 0.7f, 1};
  LabelEffect effect = LabelEffect::None;
  Color effectColor = Color::Black();
  Vec2 effectDistance{1};

 protected:
  /// Shows the text of `textId`, if the layout has set it.
  void OnCreate() override;

 private:
  struct Cache;

  TextLayout& layout();
  TextLayout& placedLayout();

  std::unique_ptr<Cache> cache_;
  std::string text_;
  StringId textId_;
};
