/*
 * Checks label text from markup to pixels: what characters remain, how wide they are, where lines
 * break and what reaches the screen. The text tests read values straight from a label or
 * TextLayout, while the drawing tests take a screenshot and measure or compare it. Font and glyph
 * cache are shared state, so the last test puts the language font back before it fills the cache.
 */
#include "engine/draw/Font.h"
#include "engine/draw/GlyphCache.h"
#include "engine/draw/Markup.h"
#include "engine/draw/TextLayout.h"
#include "engine/ui/Label.h"
#include "tests/engine/draw/DrawTest.h"

namespace {

// Passed as the available width, so that NaturalSize has no reason to wrap.
constexpr float kNoLimit = std::numeric_limits<float>::infinity();

class LabelTest : public DrawTest {
 protected:
  static Ref<Label> ShowLabel(const std::string& attributes) {
    return Show("<Label " + attributes + "/>")->GetInChildren<Label>();
  }

  /// The rectangle around the pixels for which `counts` is true, measured from the screen's centre.
  static Rect Ink(bool (*counts)(Color) = [](Color color) { return color.r + color.g + color.b > 0.3f; }) {
    Pixels screen = Screenshot();
    std::optional<Rect> ink;
    // Only 400 by 160 pixels around the centre are searched, so ink further out is not measured.
    for (int y = -80; y < 80; ++y) {
      for (int x = -200; x < 200; ++x) {
        Rect pixel{{x, y}, {x + 1, y + 1}};
        // Screenshot rows count down from the top while y here counts up, hence the flip: on a
        // screen 480 high, y = 0 reads row 239 and y = -80 reads row 319. The first pixel is
        // joined with itself, which keeps the origin out of the result.
        if (counts(screen.At(screen.size.x / 2 + x, screen.size.y / 2 - 1 - y))) ink = pixel.Union(ink.value_or(pixel));
      }
    }
    return ink.value_or(Rect{});
  }
};

TEST_F(LabelTest, ReadsMarkupAndLeavesOtherBracketsAlone) {
  Ref<Label> label = ShowLabel("");
  // Tags have six or eight hex digits in either case, and a surplus [-] vanishes. Brackets with
  // other contents, or without an end, stay as text. A backslash followed by n becomes a line
  // break, as does CR LF, but a lone backslash at the end stays. AsTyped shields a text from all
  // of this.
  for (auto [text, shown] : std::initializer_list<std::pair<std::string, std::string>>{
           {"[ff0000]a[00FF0080]b[-]c[-][-]", "abc"},
           {"[LV.10] [12345] [GGGGGG] [FF0000", "[LV.10] [12345] [GGGGGG] [FF0000"},
           {"a\\nb\r\nc\\", "a\nb\nc\\"},
           {AsTyped("[FF0000]me[-]\\n"), "[FF0000]me[-]\\n"},
       }) {
    label->SetText(text);
    EXPECT_EQ(label->shownText(), shown);
  }
  label->markup = false;
  label->SetText("[FF0000]a");
  EXPECT_EQ(label->shownText(), "[FF0000]a");

  std::vector<std::optional<Color>> colors;
  // Colours nest: the first [-] returns to red and the second to no colour at all. The last two of
  // eight digits are alpha, so b is green with alpha 0.
  for (const MarkedCharacter& marked : ReadMarkup("[FF0000]a[00FF0000]b[-]c[-]d", true)) colors.push_back(marked.color);
  EXPECT_THAT(colors, testing::ElementsAre(Color{1, 0, 0, 1}, Color{0, 1, 0, 0}, Color{1, 0, 0, 1}, std::nullopt));
}

TEST_F(LabelTest, ANewTextChangesTheSizeAtOnce) {
  Ref<Label> label = ShowLabel("fontSize='100' size='auto auto'");
  // Reads the width right after SetText with no frame between, so a size that was only updated on
  // drawing would fail here.
  auto widthOf = [&](const char* text) {
    label->SetText(text);
    return label->width();
  };
  EXPECT_EQ(widthOf("[FF0000]本塁打[-]"), 300);
  EXPECT_LT(widthOf("AV"), widthOf("A") + widthOf("V") - 3) << "kerning";
  EXPECT_EQ(widthOf("本\n塁打"), 200);
  EXPECT_EQ(label->height(), 250);
  label->spacing = {10, 5};
  // Spacing goes between characters and between lines, not after the last: 200 + 10 for the two
  // characters of the longer line, 250 + 5 for the two lines.
  EXPECT_EQ(label->NaturalSize(kNoLimit), Vec2(210, 255));
  label->fontStyle = FontStyle::Bold;
  EXPECT_GT(label->width(), 210);
}

TEST_F(LabelTest, BreaksShrinksAndCutsLines) {
  struct Case {
    const char* text;
    Vec2 box;
    bool wrap;
    float smallestScale;
    const char* lines;
  };
  for (const Case& c : std::initializer_list<Case>{
           {"one two three", {40, 99}, true, 1, "one two|three"},
           {"well-known -5", {35, 99}, true, 1, "well-|known|-5"},
           {"0000000", {24, 99}, true, 1, "0000|000"},
           {"선수 카드를 훈련", {45, 99}, true, 1, "선수|카드를|훈련"},
           {"能力値を上げる", {30, 99}, true, 1, "能力|値を|上げる"},
           {"能力値を上", {40, 99}, true, 1, "能力|値を上"},
           {"ボタンで走者を進めます。", {90, 99}, true, 1, "ボタンで走者を|進めます。"},
           {"ドリームチームドラフト", {60, 30}, true, 0.6f, "ドリームチーム|ドラフト"},
           {"能力1塁打", {36, 99}, true, 1, "能力|1塁打"},
           {"能力・値を上", {48, 99}, true, 1, "能力・|値を上"},
           {"能力値・上", {42, 99}, true, 1, "能力値・|上"},
           {"能力値。上「打」", {30, 99}, true, 1, "能力|値。上|「打」"},
           {"能力値を上げる", {30, 25}, true, 1, "能力値|を上…"},
           {"能力値を上", {40, 20}, false, 0.6f, "能力値を上"},
           {"能力値を上げる", {30, 20}, false, 0.6f, "能力値を上…"},
           {"能力値を上", {40, 20}, false, 1, "能力値…"},
           {"能力", {0, 0}, true, 0.6f, ""},
           {"well-known", {-10, 999}, true, 1, ""},
       }) {
    TextLayout layout;
    layout.Set(c.text, {.font = Font::Default(), .size = 10, .wrap = c.wrap});
    layout.Place({Vec2(0), c.box}, Pivot::TopLeft, c.smallestScale);
    std::u32string lines;
    for (size_t i = 0; i < layout.placed().size(); ++i) {
      // Letters of one line share their pen height, so a change of it marks a line break.
      if (i > 0 && layout.placed()[i].pen.y != layout.placed()[i - 1].pen.y) lines += U'|';
      lines += layout.placed()[i].letter->code;
    }
    EXPECT_EQ(ToUtf8(lines), c.lines);
    // A negative box width counts as zero, for which nothing may be placed.
    EXPECT_LE(layout.placedSize().x, std::max(c.box.x, 0.f) + 0.1f) << c.text;
  }
}

TEST_F(LabelTest, ShowsItsAlignmentColoursAndEffects) {
  auto isRed = [](Color color) { return color.r > 0.5f && color.g < 0.2f; };
  Ref<Label> label = ShowLabel("text='H' fontSize='40' size='200 100' effectColor='FF0000' effectDistance='3 3'");
  Rect plain = Ink();
  EXPECT_LT(glm::length(plain.center()), 1.5f);

  label->effect = LabelEffect::Outline;
  // An outline of 3 adds 3 on both sides, 6 in all. The white letter itself does not count as red.
  EXPECT_NEAR(Ink(isRed).size().x, plain.size().x + 6, 1);
  label->effect = LabelEffect::Shadow;
  EXPECT_NEAR(Ink(isRed).min.y, plain.min.y - 3, 1);

  // The effect is red too, so it must be off before the red of the gradient can be measured.
  label->effect = LabelEffect::None;
  label->gradient = true;
  label->gradientTop = {1, 0, 0, 1};
  EXPECT_GT(Ink(isRed).min.y, 0);

  label->gradient = false;
  label->align = Pivot::TopRight;
  label->SetText("[FF0000]H[-]H");
  // The box of 200 by 100 is centred, so its top right corner is at (100, 50). The ink ends a
  // little inside it because of the font's own margins.
  EXPECT_NEAR(Ink().max.x, 97, 3);
  EXPECT_NEAR(Ink().max.y, 40, 2);
  EXPECT_LT(Ink(isRed).max.x, 75);
}

TEST_F(LabelTest, StaysSharpWhenItsParentOrTheScreenIsScaled) {
  ShowLabel("text='Ag홈' fontSize='40'");
  std::vector<uint8_t> large = Screenshot().bytes;
  Ref<Label> label = ShowLabel("text='Ag홈' fontSize='20'");
  // The label is drawn at several scales on the way, and the comparison waits until the scale has
  // stood at 2 for more than one frame. Size 20 at scale 2 must then equal size 40 byte for byte,
  // which stretched glyphs would not.
  for (float scale : {1.8f, 1.9f, 2.f, 2.f}) {
    label->object().parent()->localScale = Vec3(scale);
    World::Inst().Advance(0.02f);
    Screenshot();
  }
  EXPECT_TRUE(Screenshot().bytes == large);

  Screen::SetPixelSize({400, 240});
  ShowLabel("text='Ag홈' fontSize='40'");
  Screenshot();
  Screen::SetPixelSize({800, 480});
  EXPECT_TRUE(Screenshot().bytes == large);
}

TEST_F(LabelTest, FollowsTheLanguageAndOutlivesAFullGlyphCache) {
  ShowLabel("text='骨直曜' fontSize='40'");
  std::vector<uint8_t> first = Screenshot().bytes;
  Font::SetLanguageFont(Resources::Load<Font>("Font/QSL15_Combine_Bold_JP"));
  EXPECT_FALSE(Screenshot().bytes == first);
  Font::SetLanguageFont(nullptr);
  EXPECT_TRUE(Screenshot().bytes == first);

  int generation = GlyphCache::Inst().generation();
  // Asks for 150 huge glyphs to overflow the cache. The label must look the same afterwards, and
  // the changed generation proves that the cache really was renewed.
  for (char32_t code = U'一'; code < U'一' + 150; ++code) {
    const Glyph& glyph = Font::Default()->Find(code);
    GlyphCache::Inst().Get(*glyph.face, glyph.index, {.size = 1200});
  }
  EXPECT_TRUE(Screenshot().bytes == first);
  EXPECT_NE(GlyphCache::Inst().generation(), generation);
}

}  // namespace
