#pragma once

#include "ui/screens/UIBase.h"

/// The days of the longer attendance event.
// Partial: no such event runs yet, so that its tab stays hidden.
class EventDailyCheckUI : public UIBase {
 public:
  void Apply() {}
  void Adjust(int /*attendanceCount*/) {}
};
