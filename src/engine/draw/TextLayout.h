#pragma once

#include "engine/draw/Font.h"

/// Everything, besides the box, that decides the sizes and places of a text's letters.
struct TextStyle {
  Ptr<Font> font;
  int fontRevision = 0;
  float size = 0;
  Vec2 spacing{0};
  bool bold = false, wrap = false, markup = false;

  bool operator==(const TextStyle&) const = default;
};

/// Breaks a text into lines and fits them into a box. It counts in units, so a text breaks alike on every screen.
class TextLayout {
 public:
  struct Letter {
    char32_t code;
    std::optional<Color> color;
    Glyph glyph;
    /// In ems; the kerning is towards the letter before.
    float advance = 0, kerning = 0;
    bool thickened = false, beginsWord = false;
  };
  struct PlacedLetter {
    const Letter* letter;
    /// Where the letter begins on its base line.
    Vec2 pen;
  };

  /// The height of capitals, in ems; they stand in the middle of their line.
  static constexpr float kCapHeight = 0.72f;

  /// Each of these three does its work only when something has changed.
  void Set(const std::string& text, const TextStyle& style);
  Vec2 Measure(float maxWidth);
  /// Narrows the letters a little, then shrinks the text down to `smallestScale` of its size, and cuts off with an
  /// ellipsis what does not fit then.
  void Place(const Rect& box, Pivot align, float smallestScale);

  // The results of `Place`.
  const std::vector<PlacedLetter>& placed() const { return placed_; }
  /// The place behind the last letter.
  Vec2 lastPen() const { return lastPen_; }
  Vec2 placedSize() const { return placedSize_; }
  float placedFontSize() const { return style_.size * scale_.y; }
  /// The width of the letters, as a share of their natural width.
  float narrowing() const { return scale_.x / scale_.y; }
  /// Changes whenever the placed letters do.
  int revision() const { return revision_; }

 private:
  /// Where a full line breaks, the best place first.
  enum class Ending : uint8_t { Pause, BetweenWords, BetweenLetters, WithinWord };
  struct Line {
    size_t begin, end;
    float width;
    Ending ending = Ending::Pause;
    bool isCut = false;
  };
  struct Placement {
    Rect box;
    Pivot align;
    float smallestScale;
    bool operator==(const Placement&) const = default;
  };

  Letter MakeLetter(char32_t code) const;
  void MarkWords();
  float Step(size_t index, size_t lineBegin) const;
  float Width(size_t begin, size_t end) const;
  float lineStep() const;
  size_t LinesWithin(float height) const;
  /// How a line would end if it broke before this letter.
  Ending EndingAt(size_t index) const;
  /// Where to end a line that runs out of room at `full`. Only the first `soughtEndings` kinds of `Ending` are sought,
  /// and only where the line is more than half full. The best kind wins, and of several such places the last. If there
  /// is none, returns the last place where a break is allowed, or else `begin`.
  size_t FindBreak(size_t begin, size_t full, float maxWidth, int soughtEndings) const;
  /// Fills `lines_` at the full font size and gives their size. For `soughtEndings` see `FindBreak`.
  Vec2 BreakLines(float maxWidth, int soughtEndings = 0);
  bool Fits(Vec2 room);
  /// Whether the text fits at this scale, narrowed as little as it takes.
  bool FitsAt(float scale, Vec2 room, float narrowest);
  /// Narrows the letters further if that keeps every line from ending within a word.
  void KeepWords(float maxWidth, float narrowest);
  Ending roughestEnding() const { return std::ranges::max(lines_, {}, &Line::ending).ending; }
  /// Moves the breaks to where a reader pauses, as far as this adds no line. If the last line is short, makes all lines
  /// about equally long.
  void ChooseBreaks(float maxWidth);
  void Cut(Line& line, float maxWidth);

  std::string text_;
  TextStyle style_;
  std::vector<Letter> letters_;
  Letter ellipsis_{};
  std::vector<Line> lines_;

  Vec2 unbrokenSize_{0}, brokenSize_{0};
  std::optional<float> brokenAt_;
  std::optional<Placement> placement_;
  std::vector<PlacedLetter> placed_;
  Vec2 placedSize_{0}, lastPen_{0};
  Vec2 scale_{1};
  int revision_ = 0;
};
