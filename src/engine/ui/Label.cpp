#include "engine/ui/Label.h"

#include "engine/draw/Markup.h"
#include "engine/draw/TextLayout.h"
#include "engine/draw/TextPrint.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Arrange.h"

COMPONENT(Label)

struct Label::Cache {
  TextLayout layout;
  TextPrint print;
};

Label::Label() = default;
Label::~Label() = default;

void Label::Describe(Fields& f) {
  Widget::Describe(f);
  f("text", text_);
  f("textId", textId_);
  FIELDS(font, fontSize, fontStyle, align, wrap, overflow, markup, spacing, gradient, gradientTop, gradientBottom,
         effect, effectColor, effectDistance);
}

void Label::OnCreate() {
  if (textId_ != StringId{}) text_ = Text(textId_).str();
}

void Label::SetText(Text text) {
  text_ = text.str();
  // Otherwise a copy of this label would show the text of the old id.
  textId_ = {};
}

std::string Label::shownText() const {
  std::u32string codes;
  for (const MarkedCharacter& character : ReadMarkup(text_, markup)) codes += character.code;
  return ToUtf8(codes);
}

TextLayout& Label::layout() {
  if (!cache_) cache_ = std::make_unique<Cache>();
  const Ptr<Font>& used = font ? font : Font::Default();
  bool bold = fontStyle == FontStyle::Bold || fontStyle == FontStyle::BoldAndItalic;
  cache_->layout.Set(text_, {used, Font::revision(), fontSize, spacing, bold, wrap, markup});
  return cache_->layout;
}

TextLayout& Label::placedLayout() {
  TextLayout& placed = layout();
  placed.Place(object().box.rect(), align, overflow == Overflow::Shrink ? 0.6f : 1);
  return placed;
}

Vec2 Label::NaturalSize(float maxWidth) { return glm::ceil(layout().Measure(maxWidth)); }

Vec2 Label::printedSize() {
  Arrange(object());
  return placedLayout().placedSize();
}

std::vector<Vec2> Label::CaretStops() {
  Arrange(object());
  const TextLayout& placed = placedLayout();
  Vec2 lift(0, placed.placedFontSize() * TextLayout::kCapHeight / 2);
  std::vector<Vec2> stops;
  for (const auto& letter : placed.placed()) stops.push_back(letter.pen + lift);
  stops.push_back(placed.lastPen() + lift);
  return stops;
}

void Label::Draw(DrawList& list) {
  Rect box = object().box.rect();
  if (text_.empty() || color.a <= 0 || box.isEmpty() || !list.Shows({box.min - fontSize, box.max + fontSize})) return;

  TextLook look{.color = color.WithAlpha(1),
                .italic = fontStyle == FontStyle::Italic || fontStyle == FontStyle::BoldAndItalic,
                .effectColor = effectColor};
  if (gradient) {
    look.top = gradientTop;
    look.bottom = gradientBottom;
  }
  if (effect == LabelEffect::Shadow) {
    look.shadow = effectDistance;
  } else if (effect != LabelEffect::None) {
    look.outline = std::max(std::abs(effectDistance.x), std::abs(effectDistance.y));
  }
  const TextLayout& placed = placedLayout();
  cache_->print.Draw(list, placed, look, color.a, density > 0 ? density : 1);
}
