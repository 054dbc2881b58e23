#pragma once

#include "social/attendance/EventGiftTBL.h"
#include "standin/days/Days.h"

namespace StandIn {

/// An attendance event for everybody. The weekly one begins anew each Monday; the longer one runs for three weeks of
/// every four, so that a day or two may be missed.
class EventDays {
 public:
  explicit EventDays(EventGiftData::AttendType type) : type_(type) {}

  /// 0 between two events.
  int secondsLeft() const;
  /// What the user has taken in the present one.
  Days::Gifts& GiftsOf(User& user) const;
  /// Null when today's was taken, or none is left.
  const EventGiftData* NextGift(User& user) const;

 private:
  /// Each has a number of its own; 0 between two.
  int number() const;

  EventGiftData::AttendType type_;
};

inline const EventDays kWeeklyEvent{EventGiftData::AttendType::Week}, kPeriodEvent{EventGiftData::AttendType::Period};

}  // namespace StandIn
