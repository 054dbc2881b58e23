/*
 * Lets a touch set the bar's value. A press on a listening area holds the slider and moves the
 * value there at once, drags go on from there through Set, and the release raises
 * `onDragFinished`.
 */
#include "engine/ui/Slider.h"

#include "engine/ui/Input.h"

COMPONENT(Slider)

void Slider::Describe(Fields& f) {
  ProgressBar::Describe(f);
  FIELD(onDragFinished);
}

void Slider::AddCompanions() {
  ProgressBar::AddCompanions();
  // A track is thinner than a finger.
  if (!object().Get<TouchArea>()) object().Add<TouchArea>()->reach = 16;
}

bool Slider::OnPressInside(bool pressed) {
  Ref<TouchArea> area = object().Get<TouchArea>();
  // The release needs the earlier state, as `held_` is already overwritten by then.
  bool wasHeld = std::exchange(held_, pressed && area && area->isListening());
  if (held_) FollowTouch();
  if (wasHeld && !pressed) onDragFinished.Raise(object());
  return false;
}

void Slider::FollowTouch() {
  const Touch* touch = Input::currentTouch();
  if (!held_ || !touch) return;
  int axis = barAxis();
  Vec3 local = object().ToLocal(Vec3(touch->position, 0));
  Span room = Room(axis);
  float part = ((axis ? -local.y : local.x) - room.start) / room.length;
  // Mirrors the part for a bar that grows from the far side: 0.2 becomes 0.8. Set clamps touches
  // beyond the ends.
  Set(std::lerp(part, 1 - part, Along(growsFrom, axis)));
}
