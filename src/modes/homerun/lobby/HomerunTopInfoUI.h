#pragma once

#include "modes/WeekBarUI.h"

/// Always as the manager has it.
class HomerunTopInfoUI : public WeekBarUI {
 public:
  void Describe(Fields& f) override;

 protected:
  void OnEnable() override { OnUpdate(); }
  void OnUpdate() override;
};
