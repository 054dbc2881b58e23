/*
 * Switches a toggle, keeps its group exclusive and shows the state through objects and pictures.
 * Taps and both setters end in `Change`, which stores and shows the new value before it turns off
 * the others, and raises the toggle's own event last.
 */
#include "engine/ui/Toggle.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Panel.h"

COMPONENT(Toggle)

void Toggle::Describe(Fields& f) {
  f("value", value_);
  FIELDS(onChange, group, allowsNone, whenOn, whenOff, onSprite, offSprite);
}

void Toggle::AddCompanions() {
  object().GetOrAdd<Sprite>();
  object().GetOrAdd<TouchArea>();
}

void Toggle::Change(bool value, bool notify) {
  if (value == value_) return;
  value_ = value;
  ShowValue();
  if (value && group != 0) {
    for (const auto& other : OthersOfGroup()) {
      // A listener of another toggle may destroy one in the list or turn this one off, so both are
      // checked at each step.
      if (other && value_) other->Change(false, notify);
    }
  }
  // Those listeners may also have destroyed this toggle or changed it back, which would make the
  // event out of date.
  if (notify && isAlive() && value_ == value) onChange.Raise(object());
}

void Toggle::OnClick() {
  if (!value_ || group == 0 || allowsNone) Set(!value_);
}

void Toggle::ShowValue() {
  for (const auto& shown : whenOn) {
    if (shown) shown->SetActive(value_);
  }
  for (const auto& shown : whenOff) {
    if (shown) shown->SetActive(!value_);
  }
  Ref<Sprite> sprite = object().Get<Sprite>();
  if (sprite && !(onSprite.empty() && offSprite.empty())) {
    // The sprite's first picture becomes the one for off. If there was none, `-` fills the field,
    // which would otherwise pick up `onSprite` later.
    if (offSprite.empty()) offSprite = sprite->spriteName.empty() ? "-" : sprite->spriteName;
    sprite->spriteName = value_ ? onSprite : offSprite;
  }
}

std::vector<Ref<Toggle>> Toggle::OthersOfGroup() {
  for (Ref<Object> scope = object().parent(); scope; scope = scope->parent()) {
    // The screen is the nearest panel above the toggle that is not the panel of a scroll view or of a dimmed button.
    Ref<Panel> panel = scope->Get<Panel>();
    bool isScreen = !scope->parent() || (panel && !panel->clip && !scope->Get<Button>());
    if (!isScreen && !scope->isLayoutRoot) continue;
    auto others = scope->GetAllInChildren<Toggle>();
    std::erase_if(others, [&](const Ref<Toggle>& other) { return other.get() == this || other->group != group; });
    if (isScreen || !others.empty()) return others;
  }
  return {};
}
