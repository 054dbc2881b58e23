/*
 * Keeps a value between 0 and 1 and shows it as a bar. Setting it clamps and rounds it, and
 * ShowValue passes it to a sprite that fills; PlaceChildren turns it into the length of any other
 * foreground and the place of the thumb.
 */
#include "engine/ui/ProgressBar.h"

#include "engine/scene/FieldList.h"

COMPONENT(ProgressBar)

void ProgressBar::Describe(Fields& f) {
  f("value", value_);
  FIELDS(onChange, foreground, background, thumb, growsFrom, steps);
}

void ProgressBar::AddCompanions() { object().GetOrAdd<Sprite>(); }

void ProgressBar::OnCreate() {
  Arranger::OnCreate();
  if (!background) background = object().Get<Widget>();
  ShowValue();
}

void ProgressBar::Set(float value) {
  float earlier = value_;
  SetQuietly(value);
  if (value_ != earlier) onChange.Raise(object());
}

void ProgressBar::SetQuietly(float value) {
  // The comparison is false for NaN, which therefore becomes 0.
  value = value > 0 ? std::min(value, 1.f) : 0;
  // With 5 steps, 0.6 becomes round(2.4) / 4 = 0.5.
  if (steps > 1) value = std::round(value * static_cast<float>(steps - 1)) / static_cast<float>(steps - 1);
  if (std::exchange(value_, value) != value) ShowValue();
}

void ProgressBar::ShowValue() {
  if (!foreground) return;
  foreground->SetEnabled(value_ > 0);
  Ref<Sprite> sprite = foreground.As<Sprite>();
  if (sprite && sprite->fillDirection != FillDirection::None) sprite->fillAmount = value_;
}

void ProgressBar::PlaceChildren(int axis) {
  Arranger::PlaceChildren(axis);
  if (axis != barAxis()) return;
  Span room = Room(axis);
  float side = Along(growsFrom, axis), length = room.length * value_;
  Ref<Sprite> sprite = foreground.As<Sprite>();
  // A sprite that fills keeps its box, since `fillAmount` already shows the value.
  if (foreground && !(sprite && sprite->fillDirection != FillDirection::None)) {
    PlaceExactly(foreground->object(), axis, {room.start + (room.length - length) * side, length});
  }
  if (thumb) {
    // In a room of 100 with a value of 0.3, the tip is at 30 for a `side` of 0 and at 70 for a
    // `side` of 1.
    float size = WantedSize(*thumb, axis), tip = room.start + std::lerp(length, room.length - length, side);
    PlaceExactly(*thumb, axis, {tip - size / 2, size});
  }
}
