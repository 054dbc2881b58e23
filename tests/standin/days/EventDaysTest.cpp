/*
 * Lets a new user take the gifts of a weekly and a longer event on 14 days in a row, once with
 * each weekday as the first day.
 */
#include "standin/Users.h"
#include "standin/days/EventDays.h"
#include "standin/modes/Week.h"
#include "tests/support/Tables.h"

using namespace StandIn;

TEST(EventDays, GiveEverythingToADailyUserWhateverTheirFirstDay) {
  LoadTables();
  for (int weekday = 0; weekday < kDaysInWeek; ++weekday) {
    DateTime::SetNow(DateTime(2026, 4, 6 + weekday, 12, 0, 0));
    User user(Users::kFirstKey);
    for (int day = 1; day <= 14; ++day) {
      for (const EventDays& event : {kWeeklyEvent, kPeriodEvent}) {
        if (event.NextGift(user)) event.GiftsOf(user).Take();
      }
      // The weekly count starts over after seven days: day 8 gives 7 % 7 + 1 = 1.
      EXPECT_EQ(kWeeklyEvent.GiftsOf(user).taken, (day - 1) % kDaysInWeek + 1) << "day " << day;
      EXPECT_EQ(kPeriodEvent.GiftsOf(user).taken, day);
      DateTime::MoveNow(TimeSpan::FromDays(1));
    }
  }
  DateTime::SetNow({});
}
