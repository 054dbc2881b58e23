#pragma once

#include "app/helpers/ExpireTimer.h"
#include "user/daily/DailyData.h"

/// The user's attendance in the 7-day and the 14-day event.
struct EventDailyData {
  NESTED_ENUM(EventType, int, Weekly, Period, Max)

  struct EventData {
    explicit EventData(EventType type) : type(type) {}

    void Apply(int count, int remainSeconds, bool hasAttended) {
      attendanceCount = count;
      isAttendance = hasAttended;
      timer.Active(remainSeconds);
      bActive = remainSeconds > 0 || count >= 0;
    }
    TimeSpan remainTime() const { return timer.remainTime(); }

    EventType type;
    ExpireTimer timer;
    /// -1 while no such event runs.
    int attendanceCount = -1;
    bool bActive = false;
    /// True if today's gift has been claimed.
    bool isAttendance = false;
    std::vector<DailyReward> lstReward;
  };

  void ApplyWeeklyData(int count, int remainTime, bool isAttendance) {
    weeklyData.Apply(count, remainTime, isAttendance);
  }
  void ApplyPeriodData(int count, int remainTime, bool isAttendance) {
    periodData.Apply(count, remainTime, isAttendance);
  }

  EventData weeklyData{EventType::Weekly}, periodData{EventType::Period};
};
