#pragma once

#include "ui/controls/UIToggleEx.h"

/// A switch whose caption says whether it is on.
class OptionSwitch : public UIToggleEx {
 public:
  /// Sets the switch without raising an event, with the caption in the current language.
  void Show(bool isOn);
  /// Enables the switch, or disables and dims it.
  void SetUsable(bool isUsable);

 protected:
  void ShowValue() override;
};
