#pragma once

#include "social/attendance/EventGiftTBL.h"
#include "standin/days/Days.h"

namespace StandIn {

/// An attendance event. It runs from the user's first day on, so that nobody joins too late for its last gift, and
/// again and again.
class EventDays {
 public:
  /// Both in days: how long it runs, and from one beginning to the next.
  EventDays(EventGiftData::AttendType type, int length, int cycle) : type_(type), length_(length), cycle_(cycle) {}

  /// 0 between two events.
  int SecondsLeft(User& user) const;
  /// What the user has taken in the present one.
  Days::Gifts& GiftsOf(User& user) const;
  /// Null when today's was taken, or none is left.
  const EventGiftData* NextGift(User& user) const;

 private:
  /// The day on which the present one began; 0 between two.
  int BeganOn(User& user) const;

  EventGiftData::AttendType type_;
  int length_, cycle_;
};

// In the three weeks of the longer one a day or two may be missed.
inline const EventDays kWeeklyEvent{EventGiftData::AttendType::Week, 7, 7},
    kPeriodEvent{EventGiftData::AttendType::Period, 21, 28};

}  // namespace StandIn
