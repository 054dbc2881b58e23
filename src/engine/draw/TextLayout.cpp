/*
 * Turns marked-up text into letters, breaks them into lines and places those in a box. Set comes
 * first: it makes the letters and measures them with no breaks but the newlines. Measure gives the
 * size for a width, while Place shrinks the text until it fits, picks good breaks and cuts what
 * still sticks out. Both use BreakLines, which overwrites lines_ on each call. Lines are measured
 * before scaling, so the box is divided by scale_ instead.
 */
#include "engine/draw/TextLayout.h"

#include "engine/base/Letters.h"
#include "engine/draw/Face.h"
#include "engine/draw/Markup.h"

namespace {

constexpr float kLineHeight = 1.25f;
constexpr float kUnlimited = std::numeric_limits<float>::infinity();
/// How much a text may stick out of its box. Without this, rounding errors could make it too large for a box of its own
/// size.
constexpr float kSlack = 0.05f;
/// Texts shrink in whole steps, which keeps the glyph sizes few and neighbouring texts alike.
constexpr float kShrinkStep = 0.05f, kNarrowest = 0.8f;
constexpr char32_t kFirstEastAsian = 0x2E80;

bool IsBlank(char32_t code) { return code == U' ' || code == U'\u3000'; }
bool IsPause(char32_t code) {
  return IsBlank(code) || std::u32string_view(U"・、。，：；！？").find(code) != std::u32string_view::npos;
}

/// Chinese and Japanese have no spaces between words. Korean does, and breaks there.
bool BreaksAnywhere(char32_t code) {
  bool isHangulLetter = code >= 0x3130 && code <= 0x318F;
  return (code >= kFirstEastAsian && code <= 0x9FFF && !isHangulLetter) || (code >= 0xF900 && code <= 0xFAFF) ||
         (code >= 0xFF00 && code <= 0xFF9F) || (code >= 0x20000 && code <= 0x3FFFF);
}

// A blank stays at the end of its line, so "a b" breaks before the b. After a hyphen, a digit
// stays on the line: "-5" holds together, while "well-known" can part.
bool MayBreakBetween(char32_t before, char32_t after) {
  constexpr std::u32string_view neverFirst =
      U".,:;!?)]}%…’”、。，．：；！？）］｝」』】〕〉》・ー～％々ぁぃぅぇぉっゃゅょァィゥェォッャュョ";
  constexpr std::u32string_view neverLast = U"([{‘“（［｛「『【〔〈《";
  if (IsBlank(after)) return false;
  if (IsBlank(before)) return true;
  if (before == U'-') return after > U'9';
  return (BreaksAnywhere(before) || BreaksAnywhere(after)) && neverFirst.find(after) == neverFirst.npos &&
         neverLast.find(before) == neverLast.npos;
}

bool IsHiragana(char32_t code) { return code >= 0x3041 && code <= 0x309F; }

}  // namespace

void TextLayout::Set(const std::string& text, const TextStyle& style) {
  if (style == style_ && text == text_) return;
  text_ = text;
  style_ = style;
  brokenAt_.reset();
  placement_.reset();

  // Placed letters point into this list, so after a change they are of no use until Place has run
  // again.
  letters_.clear();
  for (const MarkedCharacter& character : ReadMarkup(text, style.markup)) {
    Letter letter = MakeLetter(character.code);
    letter.color = character.color;
    Face* face = letter.glyph.face;
    if (face && letter.code < kFirstEastAsian && !letters_.empty() && letters_.back().glyph.face == face) {
      letter.kerning = face->Kerning(letters_.back().code, letter.code);
    }
    letters_.push_back(letter);
  }
  if (style.wrap && std::ranges::any_of(letters_, BreaksAnywhere, &Letter::code)) MarkWords();
  unbrokenSize_ = BreakLines(kUnlimited);
}

TextLayout::Letter TextLayout::MakeLetter(char32_t code) const {
  Letter letter{code, {}, style_.font->Find(code)};
  letter.thickened = style_.bold && letter.glyph.face && !letter.glyph.face->isBold();
  letter.advance = letter.glyph.advance + (letter.thickened ? Face::kBoldening : 0);
  return letter;
}

void TextLayout::MarkWords() {
  std::u32string text;
  for (const Letter& letter : letters_) text += letter.code;
  std::vector<bool> begins = WordBegins(text);
  // Japanese endings and particles, which are written in hiragana, belong to the word before them. A word right behind
  // a digit, such as a unit, belongs to the number.
  for (size_t i = 0; i < letters_.size(); ++i) {
    bool followsNumber = i > 0 && text[i - 1] >= U'0' && text[i - 1] <= U'9';
    letters_[i].beginsWord = begins[i] && !followsNumber && !IsHiragana(text[i]);
  }
}

/// How much longer the letter makes its line.
float TextLayout::Step(size_t index, size_t lineBegin) const {
  const Letter& letter = letters_[index];
  // Nothing stands before a line's first letter, so it has neither kerning nor spacing.
  if (index == lineBegin) return letter.advance * style_.size;
  return (letter.kerning + letter.advance) * style_.size + style_.spacing.x;
}

float TextLayout::Width(size_t begin, size_t end) const {
  float width = 0;
  for (size_t i = begin; i < end; ++i) width += Step(i, begin);
  return width;
}

// At least 1, because LinesWithin divides by it and a negative spacing could bring it to zero or
// below.
float TextLayout::lineStep() const { return std::max(style_.size * kLineHeight + style_.spacing.y, 1.f); }

// Returns how many lines fit. The space between lines is not needed above the first and below the last, so it may lie
// outside the box.
size_t TextLayout::LinesWithin(float height) const {
  // With size 20 and no extra spacing, lines are 25 apart. A height of 70 gives 1 + 50.05 / 25,
  // cut to 3 lines; 69 gives only 2.
  return std::max(0, TruncToInt(1 + (height + kSlack - style_.size) / lineStep()));
}

TextLayout::Ending TextLayout::EndingAt(size_t index) const {
  if (IsPause(letters_[index - 1].code)) return Ending::Pause;
  return letters_[index].beginsWord ? Ending::BetweenWords : Ending::BetweenLetters;
}

// Goes back from `full`, the letter that no longer fits. The latest permitted break is kept unless
// an earlier one has a lower ending, also below `soughtEndings`, and fills more than half of the
// width: of 100, a pause at 60 can win over a break between letters at 95, but one at 45 can't.
// Gives `begin` if no break is permitted.
size_t TextLayout::FindBreak(size_t begin, size_t full, float maxWidth, int soughtEndings) const {
  size_t found = begin;
  int best = soughtEndings;
  for (size_t end = full; end > begin; --end) {
    if (!MayBreakBetween(letters_[end - 1].code, letters_[end].code)) continue;
    if (found == begin) found = end;
    int ending = ToInt(EndingAt(end));
    if (ending >= best || Width(begin, end) <= maxWidth / 2) continue;
    found = end;
    best = ending;
  }
  return found;
}

Vec2 TextLayout::BreakLines(float maxWidth, int soughtEndings) {
  if (!style_.wrap) maxWidth = kUnlimited;
  lines_.clear();
  float widest = 0;
  // Runs once more at the very end, so an empty text still has one line, and a text that ends in a
  // newline gets an empty last line.
  for (size_t begin = 0; begin <= letters_.size();) {
    size_t end = begin;
    float width = 0;
    bool isFull = false;
    for (; end < letters_.size() && letters_[end].code != U'\n'; ++end) {
      width += Step(end, begin);
      // A first letter stays even if it is too wide, or the loop would never move on. Blanks may
      // hang over the edge.
      isFull = width > maxWidth + kSlack && end > begin && !IsBlank(letters_[end].code);
      if (isFull) break;
    }
    Ending ending = Ending::Pause;
    if (isFull) {
      size_t found = FindBreak(begin, end, maxWidth, soughtEndings);
      ending = found > begin ? EndingAt(found) : Ending::WithinWord;
      if (found > begin) end = found;
    }
    size_t next = isFull ? end : end + 1;
    if (width > maxWidth + kSlack) {
      while (end > begin && IsBlank(letters_[end - 1].code)) --end;
      width = Width(begin, end);
    }
    lines_.push_back({begin, end, width, ending});
    widest = std::max(widest, width);
    begin = next;
  }
  return {widest, style_.size * kLineHeight + lineStep() * static_cast<float>(lines_.size() - 1)};
}

Vec2 TextLayout::Measure(float maxWidth) {
  if (!style_.wrap || unbrokenSize_.x <= maxWidth) return unbrokenSize_;
  if (brokenAt_ != maxWidth) brokenSize_ = BreakLines(maxWidth);
  brokenAt_ = maxWidth;
  return brokenSize_;
}

bool TextLayout::Fits(Vec2 room) {
  return BreakLines(room.x).x <= room.x + kSlack && lines_.size() <= LinesWithin(room.y);
}

bool TextLayout::FitsAt(float scale, Vec2 room, float narrowest) {
  // The half step absorbs rounding, so that the narrowest value is tried too: for 0.8 these are 1,
  // 0.95, 0.9, 0.85 and 0.8. If none fits, scale_ and lines_ stay as the last try left them.
  for (float narrowing = 1; narrowing > narrowest - kShrinkStep / 2; narrowing -= kShrinkStep) {
    scale_ = {scale * narrowing, scale};
    if (Fits(room / scale_)) return true;
  }
  return false;
}

// Narrows the letters further, without adding lines, until no line has to end inside a word. If
// that can't be had, the former scale returns.
void TextLayout::KeepWords(float maxWidth, float narrowest) {
  size_t count = lines_.size();
  if (count < 2 || std::ranges::none_of(letters_, &Letter::beginsWord)) return;
  Vec2 wide = scale_;
  for (; narrowing() > narrowest - kShrinkStep / 2; scale_.x -= kShrinkStep * scale_.y) {
    BreakLines(maxWidth / scale_.x, 2);
    if (lines_.size() <= count && roughestEnding() < Ending::BetweenLetters) return;
  }
  scale_ = wide;
  BreakLines(maxWidth / scale_.x);
}

void TextLayout::ChooseBreaks(float maxWidth) {
  size_t count = lines_.size();
  if (!style_.wrap || count < 2) return;
  int soughtEndings = 3;
  do BreakLines(maxWidth, --soughtEndings);
  while (soughtEndings > 0 && lines_.size() > count);
  float widest = std::ranges::max(lines_, {}, &Line::width).width;
  Ending roughest = roughestEnding();
  if (lines_.back().width > widest / 2) return;

  // The last line is at most half as wide as the widest, so six halvings look for the narrowest
  // width that keeps the number of lines and has no rougher ending. From 320, they come within 5
  // of it.
  float tooNarrow = 0, enough = maxWidth;
  for (int step = 0; step < 6; ++step) {
    float width = (tooNarrow + enough) / 2;
    BreakLines(width, soughtEndings);
    bool isEnough = lines_.size() == count && roughestEnding() <= roughest;
    (isEnough ? enough : tooNarrow) = width;
  }
  BreakLines(enough, soughtEndings);
}

void TextLayout::Cut(Line& line, float maxWidth) {
  ellipsis_ = MakeLetter(U'…');
  float dots = ellipsis_.advance * style_.size;
  while (line.end > line.begin && (line.width + dots > maxWidth + kSlack || IsBlank(letters_[line.end - 1].code))) {
    line.width -= Step(--line.end, line.begin);
  }
  if (line.end > line.begin) ellipsis_.color = letters_[line.end - 1].color;
  // If even the dots alone are too wide, the line ends without them.
  line.isCut = dots <= maxWidth + kSlack;
  if (line.isCut) line.width += dots;
}

void TextLayout::Place(const Rect& box, Pivot align, float smallestScale) {
  if (placement_ == Placement{box, align, smallestScale}) return;
  placement_ = {box, align, smallestScale};
  ++revision_;

  float narrowest = smallestScale < 1 ? kNarrowest : 1;
  for (float scale = 1; !FitsAt(scale, box.size(), narrowest) && scale > smallestScale;)
    scale = std::max(scale - kShrinkStep, smallestScale);

  size_t shownLines = std::max<size_t>(1, LinesWithin(box.size().y / scale_.y));
  bool losesLines = lines_.size() > shownLines;
  if (losesLines) {
    lines_.resize(shownLines);
  } else {
    KeepWords(box.size().x, narrowest);
    ChooseBreaks(box.size().x / scale_.x);
  }
  Vec2 room = box.size() / scale_;
  for (Line& line : lines_) {
    // The last shown line gets dots even if it fits, because the text after it is lost.
    if (line.width > room.x + kSlack || (losesLines && &line == &lines_.back())) Cut(line, room.x);
  }

  Vec2 pivot = PivotOffset(align);
  float height = style_.size * kLineHeight + lineStep() * static_cast<float>(lines_.size() - 1);
  float spare = room.y - height;
  // A text that is too high sticks out equally at both ends: with a room of 40 and a height of 50,
  // the top is at 45.
  float top = room.y - spare * (spare > 0 ? 1 - pivot.y : 0.5f);
  // Puts the middle of the capitals at the middle of the line's height.
  float base = top - style_.size * (kLineHeight + kCapHeight) / 2;
  placed_.clear();
  placedSize_ = {0, height * scale_.y};
  for (const Line& line : lines_) {
    float x = (room.x - line.width) * pivot.x;
    for (size_t i = line.begin; i < line.end; ++i) {
      // This moves x behind the letter, so the next line takes off the advance to get its pen.
      x += Step(i, line.begin);
      placed_.push_back({&letters_[i], box.min + Vec2(x - letters_[i].advance * style_.size, base) * scale_});
    }
    lastPen_ = box.min + Vec2(x, base) * scale_;
    if (line.isCut) placed_.push_back({&ellipsis_, lastPen_});
    placedSize_.x = std::max(placedSize_.x, line.width * scale_.x);
    base -= lineStep();
  }
}
