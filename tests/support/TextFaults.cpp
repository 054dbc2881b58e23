#include "tests/support/TextFaults.h"

#include "app/frame/GameSetting.h"
#include "app/text/TextUtility.h"
#include "engine/draw/Font.h"
#include "engine/draw/TextLayout.h"
#include "engine/ui/Arrange.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Label.h"
#include "engine/ui/Screen.h"

using GameSetting::LANGUAGE;

namespace {

struct Print {
  const Placed* placed;
  std::string text;
  /// The area that the letters cover on the screen.
  Rect rect;
  float scale;
  bool isCut;
};

Print Printed(const Placed& placed, const Label& label) {
  bool bold = label.fontStyle == FontStyle::Bold || label.fontStyle == FontStyle::BoldAndItalic;
  TextLayout layout;
  layout.Set(label.text(), {label.font ? label.font : Font::Default(), Font::revision(), label.fontSize, label.spacing,
                            bold, label.wrap, label.markup});
  layout.Place(placed.object->box.rect(), label.align, label.overflow == Overflow::Shrink ? 0.6f : 1);

  Print print{&placed, label.shownText(), {}, layout.placedFontSize() / label.fontSize, false};
  Rect letters{Vec2(1e9f), Vec2(-1e9f)};
  for (const auto& [letter, pen] : layout.placed()) {
    Vec2 size = Vec2(letter->advance, TextLayout::kCapHeight) * layout.placedFontSize();
    letters = {glm::min(letters.min, pen), glm::max(letters.max, pen + size)};
    if (letter->code == U'…' && print.text.find("…") == std::string::npos) print.isCut = true;
  }
  print.rect = Bounds(placed.toScreen, letters);
  return print;
}

/// Returns the labels that can be seen. Something as large as the screen hides all labels behind it.
std::vector<Print> ShownPrints() {
  std::vector<Print> prints;
  for (const Placed& placed : DrawOrder()) {
    if (!placed.widget || placed.alpha * placed.widget->color.a < 0.1f) continue;
    if (auto* label = dynamic_cast<const Label*>(placed.widget)) {
      if (label->text().find_first_not_of(" \n") == std::string::npos) continue;
      Print print = Printed(placed, *label);
      if (!print.rect.Intersection(placed.clip).isEmpty()) prints.push_back(print);
    } else {
      Vec2 covered = Bounds(placed.toScreen, placed.object->box.rect()).Intersection(placed.clip).size();
      if (covered.x > Screen::size().x - 2 && covered.y > Screen::size().y - 2) prints.clear();
    }
  }
  return prints;
}

/// Whether two texts stand so close together in one line that they read as one.
bool Touches(const Rect& left, const Rect& right) {
  float gap = std::max(right.min.x - left.max.x, left.min.x - right.max.x);
  float height = std::min(left.max.y, right.max.y) - std::max(left.min.y, right.min.y);
  return gap < 3 && height > left.size().y / 2;
}

bool IsTextId(const std::string& text) {
  return text.size() == 6 && text[0] >= '8' && text.find_first_not_of("0123456789") == std::string::npos;
}

bool IsEnglish(const std::string& text) {
  static std::set<std::string> english;
  if (english.empty()) {
    std::set<std::string> own;
    for (int id = 800000; id < 1000000; ++id) {
      english.insert(Manage::Utility::GetString(id, LANGUAGE::ENG));
      own.insert(Manage::Utility::GetString(id));
    }
    for (const std::string& word : own) english.erase(word);
  }
  return english.contains(text);
}

bool HasLatinWord(const std::string& text) {
  int letters = 0;
  for (char c : text) {
    letters = std::isalpha(static_cast<unsigned char>(c)) ? letters + 1 : 0;
    if (letters > 1) return true;
  }
  return false;
}

}  // namespace

std::vector<std::string> TextFaults() {
  ArrangeAll();
  std::vector<std::string> faults;
  auto tell = [&](std::string_view fault, const Print& print) {
    faults.push_back(Format("{0}\t{1}\t{2}", fault, print.text, print.placed->object->path()));
  };
  std::vector<Print> prints = ShownPrints();
  bool isEastern = Contains(std::array{LANGUAGE::KOR, LANGUAGE::JPN, LANGUAGE::CHI}, GameSetting::Language);
  for (const Print& print : prints) {
    if (print.isCut) {
      tell("cut", print);
    } else if (print.scale < 0.76f) {
      tell(Format("small {0:0.00}", print.scale), print);
    }
    Rect seen = print.rect.Intersection(print.placed->clip);
    if (seen.size().x < print.rect.size().x - 2) tell("outside", print);
    if (IsTextId(print.text)) tell("id", print);
    if (GameSetting::Language != LANGUAGE::ENG && IsEnglish(print.text)) {
      tell("english", print);
    } else if (isEastern && HasLatinWord(print.text)) {
      tell("latin", print);
    }
    for (const Print& other : prints) {
      if (&other <= &print) continue;
      Rect seenOther = other.rect.Intersection(other.placed->clip);
      Vec2 shared = seen.Intersection(seenOther).size();
      if (shared.x > 2 && shared.y > 2) {
        tell("over '" + other.text + "'", print);
      } else if (Touches(seen, seenOther)) {
        tell("touches '" + other.text + "'", print);
      }
    }
  }
  return faults;
}
