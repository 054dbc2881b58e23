#pragma once

#include "ui/screens/UIBase.h"

/// The seven days of the weekly attendance event.
// Partial: no such event runs yet, so that its tab stays hidden.
class Event7DayDailyCheckUI : public UIBase {
 public:
  void Apply() {}
  void Adjust(int /*attendanceCount*/) {}
};
