#pragma once

#include "ui/controls/UIToggleEx.h"

/// A switch whose caption says whether it is on.
class OptionSwitch : public UIToggleEx {
 public:
  /// Raises nothing, and writes the caption in the present language.
  void Show(bool isOn);
  /// One that cannot be used is dimmed.
  void SetUsable(bool isUsable);

 protected:
  void ShowValue() override;
};
