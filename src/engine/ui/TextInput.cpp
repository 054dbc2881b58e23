/*
 * Edits a text that a label shows. Insert, HandleKey and Set end in Change, which stores the
 * value, refreshes the label through Show and raises `onChange` if the value differs; SetQuietly
 * leaves the event out. One shared reference holds the focused input, and SetFocus swaps it. Show
 * gives the focused input a caret mark, which PlaceCaret then moves. `caret_` counts code points,
 * whereas `characterLimit` counts UTF-16 units.
 */
#include "engine/ui/TextInput.h"

#include "engine/draw/Markup.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Sprite.h"

COMPONENT(TextInput)

namespace {

constexpr float kPlaceholderAlpha = 0.45f, kSelectionAlpha = 0.3f, kCaretWidth = 2, kBlinkPeriod = 1;

Ref<TextInput>& FocusedInput() {
  static Ref<TextInput> input;
  return input;
}

bool Passes(InputFilter filter, char32_t c) {
  bool isDigit = c >= '0' && c <= '9', isLetter = (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z');
  bool isControl = c < 0x20 || (c >= 0x7F && c < 0xA0);
  // Control characters are dropped even without a filter, so a pasted line break disappears.
  return filter == InputFilter::None ? !isControl : isDigit || (isLetter && filter == InputFilter::Alphanumeric);
}

Ref<Widget> MakeCaret(Label& label) {
  Ref<Object> object = Object::Create("caret", label.object());
  object->box.floating = true;
  Ref<Sprite> sprite = object->Add<Sprite>();
  sprite->spriteName = "fill";
  sprite->color = label.color.WithAlpha(1);
  return sprite;
}

}  // namespace

void TextInput::Describe(Fields& f) {
  f("value", value_);
  f("placeholder", placeholder_);
  f("placeholderId", placeholderId_);
  FIELDS(onChange, onSubmit, label, characterLimit, filter, password, selectsAll);
}

void TextInput::AddCompanions() {
  object().GetOrAdd<Sprite>();
  object().GetOrAdd<TouchArea>();
}

void TextInput::OnCreate() {
  if (!label) label = object().GetInChildren<Label>();
  // A placeholder given by its id replaces one given as text.
  if (placeholderId_.value != 0) placeholder_ = Text(placeholderId_).str();
  Show();
}

Ref<TextInput> TextInput::focused() { return FocusedInput(); }

void TextInput::SetFocus(bool focus) {
  // An inactive input can't take the focus but can still lose it.
  if (focus == hasFocus() || (focus && !isActiveAndEnabled())) return;
  // `earlier` is this input when it gives the focus up, else the one that loses it. The swap comes
  // first, so that its Show finds it without focus and removes its caret.
  if (Ref<TextInput> earlier = std::exchange(FocusedInput(), focus ? this : nullptr)) {
    earlier->isSelected_ = false;
    earlier->Show();
  }
  caret_ = ToCodePoints(value_).size();
  Show();
}

void TextInput::SetPlaceholder(Text text) {
  placeholder_ = text.str();
  placeholderId_ = {};
  Show();
}

// `taken` is how many UTF-16 units the kept text uses already. Characters above 0xFFFF need two:
// with a limit of 3 and 2 taken, such a character is left out whole.
std::u32string TextInput::Filtered(std::string_view text, size_t taken) const {
  std::u32string kept = ToCodePoints(text);
  std::erase_if(kept, [&](char32_t c) { return !Passes(filter, c); });
  if (characterLimit <= 0) return kept;
  for (size_t index = 0; index < kept.size(); ++index) {
    taken += kept[index] > 0xFFFF ? 2 : 1;
    if (taken > static_cast<size_t>(characterLimit)) return kept.substr(0, index);
  }
  return kept;
}

void TextInput::Set(std::string_view value) {
  std::u32string text = Filtered(value, 0);
  Change(text, text.size());
}

void TextInput::SetQuietly(std::string_view value) {
  std::u32string text = Filtered(value, 0);
  value_ = ToUtf8(text);
  caret_ = text.size();
  isSelected_ = selectsAll && hasFocus();
  Show();
}

void TextInput::Insert(std::string_view typed) {
  // A selection is always the whole value, so typing replaces all of it, and the old text doesn't
  // count towards the limit.
  if (isSelected_) caret_ = 0;
  std::string_view kept = isSelected_ ? std::string_view() : value_;
  std::u32string text = ToCodePoints(kept), added = Filtered(typed, ToUtf16(kept).size());
  Change(text.insert(caret_, added), caret_ + added.size());
}

void TextInput::HandleKey(Key key) {
  if (key == Key::Enter || key == Key::Back) {
    // The focus goes first, so a listener of `onSubmit` can set it anew.
    SetFocus(false);
    if (key == Key::Enter) onSubmit.Raise(object());
    return;
  }
  std::u32string text = ToCodePoints(value_);
  size_t caret = caret_;
  if (isSelected_ && (key == Key::Backspace || key == Key::Delete)) return Change({}, 0);
  if (key == Key::Backspace && caret > 0) text.erase(--caret, 1);
  // At the end of the text this erases nothing, which is allowed because `caret` is never beyond
  // the size.
  if (key == Key::Delete) text.erase(caret, 1);
  if (key == Key::Left && caret > 0) --caret;
  if (key == Key::Right && caret < text.size()) ++caret;
  if (key == Key::Home) caret = 0;
  if (key == Key::End) caret = text.size();
  // Also called when only the caret moves: that ends a selection and restarts the blinking, but an
  // unchanged value raises no event.
  Change(text, caret);
}

void TextInput::Change(std::u32string_view text, size_t caret) {
  std::string earlier = std::exchange(value_, ToUtf8(text));
  caret_ = caret;
  isSelected_ = false;
  Show();
  if (value_ != earlier) onChange.Raise(object());
}

std::string TextInput::Shown(size_t count) const {
  std::string first = FirstCharacters(value_, static_cast<int>(count));
  return password ? std::string(CharacterCount(first), '*') : AsTyped(first);
}

void TextInput::Show() {
  if (!label) return;
  // `textAlpha_` keeps the label's own opacity while the placeholder is dimmed. Without restoring
  // it first, each Show of an empty value would dim the label further: 0.45, then 0.2.
  if (textAlpha_) label->color.a = *std::exchange(textAlpha_, std::nullopt);
  if (value_.empty()) textAlpha_ = std::exchange(label->color.a, label->color.a * kPlaceholderAlpha);
  // The size in bytes is at least the number of characters, so the whole value is shown.
  label->SetText(value_.empty() ? placeholder_ : Shown(value_.size()));

  // Restarts the blinking, so the caret is visible right after a change.
  blinksSince_ = Time::real;
  if (!hasFocus() && caretMark_) Destroy(Ref<Object>(caretMark_->object()));
  if (hasFocus() && !caretMark_) caretMark_ = MakeCaret(*label);
}

// Counts what the first `count` characters print and takes the stop of that number, or the last
// stop if there are fewer.
Vec2 TextInput::StopBehind(size_t count, const std::vector<Vec2>& stops) const {
  // There is no stop for a character that prints nothing, or that is cut off at the end of a long text.
  return stops[std::min(ReadMarkup(Shown(count), false).size(), stops.size() - 1)];
}

void TextInput::PlaceCaret() {
  if (!caretMark_ || !label) return;
  std::vector<Vec2> stops = label->CaretStops();
  // One mark serves as both: a selection stretches it from the first stop to the last, and a caret
  // has both ends at one stop.
  Vec2 from = isSelected_ ? stops.front() : StopBehind(caret_, stops), to = isSelected_ ? stops.back() : from;
  caretMark_->object().localPosition = Vec3((from + to) / 2.f - label->object().box.rect().center(), 0);
  caretMark_->SetSize({to.x - from.x + kCaretWidth, label->fontSize * 1.15f});
  caretMark_->color.a = isSelected_ ? kSelectionAlpha : 1;
  // Visible for the first half of each period: 1.3 s after the last change it shows, at 1.7 s it
  // doesn't.
  caretMark_->SetEnabled(isSelected_ || std::fmod(Time::real - blinksSince_, kBlinkPeriod) < kBlinkPeriod / 2);
}

void TextInput::OnClick() {
  // Read before SetFocus, which changes the focus. A click in a focused input without a selection
  // only moves the caret.
  bool isTakenWhole = !hasFocus() || isSelected_;
  SetFocus(true);
  const Touch* touch = Input::currentTouch();
  if (!touch || !label) return;
  std::vector<Vec2> stops = label->CaretStops();
  float x = label->object().ToLocal(Vec3(touch->position, 0)).x;
  auto distance = [&](size_t count) { return std::abs(StopBehind(count, stops).x - x); };
  caret_ = 0;
  for (size_t count = 1, most = CharacterCount(value_); count <= most; ++count) {
    // On a tie the later place wins, so the caret goes behind characters that print nothing.
    if (distance(count) <= distance(caret_)) caret_ = count;
  }
  isSelected_ = isTakenWhole && selectsAll;
  Show();
}
