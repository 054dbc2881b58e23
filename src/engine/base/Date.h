#pragma once

#include <compare>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

/// A length of time in ticks of 100 ns. Arithmetic stops at the ends of the range.
struct TimeSpan {
  static constexpr int64_t kTicksPerMillisecond = 10'000, kTicksPerSecond = 1000 * kTicksPerMillisecond,
                           kTicksPerMinute = 60 * kTicksPerSecond, kTicksPerHour = 60 * kTicksPerMinute,
                           kTicksPerDay = 24 * kTicksPerHour;

  static constexpr TimeSpan Min() { return {INT64_MIN}; }
  static constexpr TimeSpan Max() { return {INT64_MAX}; }
  static TimeSpan FromMilliseconds(double milliseconds);
  static TimeSpan FromSeconds(double seconds);
  static TimeSpan FromMinutes(double minutes);
  static TimeSpan FromHours(double hours);
  static TimeSpan FromDays(double days);

  // The fields of "days hours:minutes:seconds.milliseconds"; each has the sign of the whole.
  int days() const { return static_cast<int>(ticks / kTicksPerDay); }
  int hours() const { return static_cast<int>(ticks / kTicksPerHour % 24); }
  int minutes() const { return static_cast<int>(ticks / kTicksPerMinute % 60); }
  int seconds() const { return static_cast<int>(ticks / kTicksPerSecond % 60); }
  int milliseconds() const { return static_cast<int>(ticks / kTicksPerMillisecond % 1000); }

  double totalDays() const { return static_cast<double>(ticks) / kTicksPerDay; }
  double totalHours() const { return static_cast<double>(ticks) / kTicksPerHour; }
  double totalMinutes() const { return static_cast<double>(ticks) / kTicksPerMinute; }
  double totalSeconds() const { return static_cast<double>(ticks) / kTicksPerSecond; }
  double totalMilliseconds() const { return static_cast<double>(ticks) / kTicksPerMillisecond; }

  /// "[-][d.]hh:mm:ss".
  std::string ToString() const;

  TimeSpan operator+(TimeSpan other) const;
  TimeSpan operator-(TimeSpan other) const;
  auto operator<=>(const TimeSpan&) const = default;

  int64_t ticks = 0;
};

/// A date and time of day without a zone, from year 1 (the default) to 9999. Arithmetic stops at these ends.
class DateTime {
 public:
  DateTime() = default;
  /// Throws when there is no such day or time.
  DateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0);

  static DateTime Min() { return {}; }
  static DateTime Max() { return FromTicks(INT64_MAX); }
  /// The device's local time.
  static DateTime Now();
  static DateTime UtcNow();
  /// A clock for deadlines, not a date. It runs on while the device sleeps, and ignores changes of the device's clock.
  static DateTime SteadyNow();
  static DateTime FromTicks(int64_t ticks);
  /// Converts days since 30 December 1899, rounded to the millisecond.
  static DateTime FromOADate(double days);
  static DateTime FromUnixSeconds(int64_t seconds);
  /// Reads year, month, day and optionally hour, minute and second, separated by any of "-/.: T".
  static std::optional<DateTime> TryParse(std::string_view text);

  /// For tests: stops all clocks, and sets both the local and the universal time to `now`. Without a value the clocks
  /// run again.
  static void SetNow(std::optional<DateTime> now);
  /// For tests: stops the clocks and lets time pass on all of them.
  static void MoveNow(TimeSpan span);

  int64_t ticks() const { return ticks_; }
  int year() const;
  int month() const;
  int day() const;
  int hour() const { return timeOfDay().hours(); }
  int minute() const { return timeOfDay().minutes(); }
  int second() const { return timeOfDay().seconds(); }
  int millisecond() const { return timeOfDay().milliseconds(); }
  /// Sunday is 0.
  int dayOfWeek() const { return (TimeSpan{ticks_}.days() + 1) % 7; }
  TimeSpan timeOfDay() const { return {ticks_ % TimeSpan::kTicksPerDay}; }
  DateTime date() const { return *this - timeOfDay(); }

  double ToOADate() const;
  int64_t ToUnixSeconds() const;
  /// Replaces the letters y, M, d, H, h, m, s and f in the pattern by the parts of the date: "MM" by a month of two
  /// digits.
  std::string ToString(std::string_view pattern = "yyyy-MM-dd HH:mm:ss") const;

  DateTime AddSeconds(double seconds) const { return *this + TimeSpan::FromSeconds(seconds); }
  DateTime AddMinutes(double minutes) const { return *this + TimeSpan::FromMinutes(minutes); }
  DateTime AddHours(double hours) const { return *this + TimeSpan::FromHours(hours); }
  DateTime AddDays(double days) const { return *this + TimeSpan::FromDays(days); }
  DateTime operator+(TimeSpan span) const { return FromTicks((TimeSpan{ticks_} + span).ticks); }
  DateTime operator-(TimeSpan span) const { return FromTicks((TimeSpan{ticks_} - span).ticks); }
  TimeSpan operator-(DateTime other) const { return {ticks_ - other.ticks_}; }
  auto operator<=>(const DateTime&) const = default;

 private:
  int64_t ticks_ = 0;
};
