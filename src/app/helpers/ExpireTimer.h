#pragma once

#include "engine/base/Date.h"

/// A deadline to poll. It counts as expired until it is set.
class ExpireTimer {
 public:
  /// With `TimeSpan::Max()`, or the highest float in seconds, it never expires.
  void Active(TimeSpan time) { expireTime = DateTime::SteadyNow() + time; }
  template <class Number>
    requires std::is_arithmetic_v<Number>
  void Active(Number seconds) {
    Active(TimeSpan::FromSeconds(static_cast<double>(seconds)));
  }
  void Active(int hours, int minutes, int seconds) { Active(hours * 3600.0 + minutes * 60.0 + seconds); }

  /// Negative once the deadline has passed, and so are its days, hours, minutes and seconds.
  TimeSpan remainTime() const { return expireTime - DateTime::SteadyNow(); }
  bool isExpire() const { return remainTime().ticks <= 0; }
  int days() const { return remainTime().days(); }
  int hours() const { return remainTime().hours(); }
  int minutes() const { return remainTime().minutes(); }
  int seconds() const { return remainTime().seconds(); }
  double totalDays() const { return remainTime().totalDays(); }
  double totalHours() const { return remainTime().totalHours(); }
  double totalMinutes() const { return remainTime().totalMinutes(); }
  double totalSeconds() const { return remainTime().totalSeconds(); }

  // Each of these gives "--" once expired.
  /// The two largest units: "1d 2h", "2h 5m", "03 : 04", "07".
  std::string ToString() const;
  /// Days and hours, or hours and minutes: "1d 2h", "02:05".
  std::string ToStringMin() const;
  std::string ToStringSec() const;

 private:
  /// On the steady clock, so that nobody prolongs an offer by setting the device's clock.
  DateTime expireTime;
};
