#pragma once

#include "engine/base/Date.h"

// The weeks by which the modes rank and reward their users, and where a month ends.
namespace StandIn {

constexpr int kDaysInWeek = 7;

/// The time since a certain Monday, or since one long before it if the clock was never set and shows an earlier date.
inline TimeSpan SinceFirstWeek(DateTime time = DateTime::UtcNow()) {
  constexpr int kWeeksBefore = 110'000;
  TimeSpan since = time - DateTime(2024, 1, 1);
  return since < TimeSpan() ? since + TimeSpan::FromDays(kWeeksBefore * kDaysInWeek) : since;
}
inline int DayNo(DateTime time = DateTime::UtcNow()) { return SinceFirstWeek(time).days(); }
/// Counts from 1.
inline int WeekNo() { return DayNo() / kDaysInWeek + 1; }
/// The number that users see: each year has a season of 52 weeks. 0 stays 0.
inline int WeekOfSeason(int weekNo = WeekNo()) { return (weekNo - 1) % 52 + 1; }
inline int SecondsLeftInWeek() {
  return TruncToInt((TimeSpan::FromDays(WeekNo() * kDaysInWeek) - SinceFirstWeek()).totalSeconds());
}
inline DateTime NextMonth() {
  DateTime now = DateTime::UtcNow();
  return now.month() == 12 ? DateTime(now.year() + 1, 1, 1) : DateTime(now.year(), now.month() + 1, 1);
}

}  // namespace StandIn
