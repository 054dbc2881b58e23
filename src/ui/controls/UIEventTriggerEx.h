#pragma once

#include "engine/ui/TouchArea.h"

/// A touch area that also reports when the finger moves away during a short press. Despite its name,
/// `onLongPressRelease` is raised then.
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
