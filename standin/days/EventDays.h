#pragma once

#include "social/attendance/EventGiftTBL.h"
#include "standin/days/Days.h"

namespace StandIn {

/// An attendance event. It begins on the user's first day, so that nobody joins too late for its last gift, and then
/// comes back regularly.
class EventDays {
 public:
  /// `length` is how many days it runs, `cycle` how many pass from one beginning to the next.
  EventDays(EventGiftData::AttendType type, int length, int cycle) : type_(type), length_(length), cycle_(cycle) {}

  /// 0 while the event does not run.
  int SecondsLeft(User& user) const;
  /// The gifts that the user has taken since the event last began.
  Days::Gifts& GiftsOf(User& user) const;
  /// Null if today's gift was taken, or none is left.
  const EventGiftData* NextGift(User& user) const;

 private:
  /// The day on which the running event began; 0 while it does not run.
  int BeganOn(User& user) const;

  EventGiftData::AttendType type_;
  int length_, cycle_;
};

// The longer one has 14 gifts for its three weeks, so the user may miss some days.
inline const EventDays kWeeklyEvent{EventGiftData::AttendType::Week, 7, 7},
    kPeriodEvent{EventGiftData::AttendType::Period, 21, 28};

}  // namespace StandIn
