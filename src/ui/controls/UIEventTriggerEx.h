#pragma once

#include "engine/ui/TouchArea.h"

/// A touch area that also reports when a press is dragged away before it has become a long one.
class UIEventTriggerEx : public TouchArea, public TouchListener {
 public:
  static constexpr float PressTime = longPressSeconds;

  void Describe(Fields& f) override;
  void OnPress(bool pressed) override;
  void OnDrag(Vec2 delta) override;

  Event onLongPressRelease;

 protected:
  void OnUpdate() override;

 private:
  bool bPress = false;
  float PressCurrentTime = 0;
};
