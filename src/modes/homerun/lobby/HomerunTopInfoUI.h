#pragma once

#include "modes/WeekBarUI.h"

/// Shows the week, the time until it closes, and the tickets, as `HomerunManager` has them.
class HomerunTopInfoUI : public WeekBarUI {
 public:
  void Describe(Fields& f) override;

 protected:
  void OnEnable() override { OnUpdate(); }
  void OnUpdate() override;
};
