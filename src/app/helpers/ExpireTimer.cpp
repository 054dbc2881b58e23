/*
 * Turns the time left until the deadline into text. Each method reads the clock once, so that its
 * tests and the units it prints agree. The expired case comes first, because past the deadline the
 * units are negative.
 */
#include "app/helpers/ExpireTimer.h"

#include "app/text/TextUtility.h"

using Manage::Utility::GetStringFormat;

static constexpr StringId kDays{912006};

std::string ExpireTimer::ToString() const {
  constexpr StringId kHours{929007};
  TimeSpan left = remainTime();
  if (left.ticks <= 0) return "--";
  if (left.days() > 0) return GetStringFormat(kDays, left.days(), left.hours());
  if (left.hours() > 0) return GetStringFormat(kHours, left.hours(), left.minutes());
  // With 65 seconds left this gives "01 : 05".
  if (left.minutes() > 0) return Format("{0:00} : {1:00}", left.minutes(), left.seconds());
  return Format("{0:00}", left.seconds());
}

std::string ExpireTimer::ToStringMin() const {
  TimeSpan left = remainTime();
  if (left.ticks <= 0) return "--";
  if (left.days() > 0) return GetStringFormat(kDays, left.days(), left.hours());
  // In the last minute this shows "00:00", since "--" waits until the deadline has passed.
  return Format("{0:00}:{1:00}", left.hours(), left.minutes());
}

std::string ExpireTimer::ToStringSec() const {
  TimeSpan left = remainTime();
  return left.ticks <= 0 ? "--" : Format("{0:00}", left.seconds());
}
