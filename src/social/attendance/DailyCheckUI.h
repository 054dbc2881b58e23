#pragma once

#include "social/attendance/DailyBoardUI.h"

/// The calendar of the month, with a bonus on two of its days.
class DailyCheckUI : public DailyBoardUI {
 public:
  /// Shows the month, and requests today's gift unless the user already has it.
  void Apply();

 protected:
  void EndCheckEffect(const std::vector<ItemUnit>& gifts) override;
  int lastDay() const override;
};
