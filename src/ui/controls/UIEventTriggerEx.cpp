/*
 * Watches one press at a time: OnPress starts the clock, OnUpdate ends the watch after
 * `PressTime`, and OnDrag raises the event if the finger leaves the slack before that.
 */
#include "ui/controls/UIEventTriggerEx.h"

#include "engine/ui/Input.h"

COMPONENT(UIEventTriggerEx)

void UIEventTriggerEx::Describe(Fields& f) {
  TouchArea::Describe(f);
  FIELD(onLongPressRelease);
}

void UIEventTriggerEx::OnPress(bool pressed) {
  bPress = pressed;
  PressCurrentTime = 0;
}

void UIEventTriggerEx::OnUpdate() {
  if (bPress && (PressCurrentTime += Time::realDelta) >= PressTime) bPress = false;
}

void UIEventTriggerEx::OnDrag(Vec2) {
  const Touch* touch = Input::currentTouch();
  if (!bPress || !touch || glm::length(touch->totalDelta) <= longPressSlack) return;
  // Ends the watch, so that further dragging in the same press raises nothing more.
  bPress = false;
  onLongPressRelease.Raise(object());
}
