#include "engine/base/Date.h"
#include "standin/Users.h"
#include "standin/deeds/Deeds.h"
#include "standin/modes/Week.h"
#include "tests/support/Tables.h"

namespace {

using namespace StandIn;

TEST(StandInDeeds, AreCountedByDayByWeekAndSinceAGivenTime) {
  LoadTables();
  // This is a Sunday.
  DateTime::SetNow(DateTime(2026, 4, 5, 23, 59, 0));
  User user(Users::kFirstKey);
  const Deeds& deeds = user.Of<Deeds>();
  Did(user, Deed::Game, 2);
  Deeds::Counts start = deeds.inAll;
  EXPECT_EQ(std::tuple(deeds.Today(Deed::Game), deeds.ThisWeek(Deed::Game)), std::tuple(2, 2));

  DateTime::MoveNow(TimeSpan::FromMinutes(2));
  EXPECT_EQ(std::tuple(deeds.Today(Deed::Game), deeds.ThisWeek(Deed::Game)), std::tuple(0, 0));
  Did(user, Deed::Game);
  DateTime::MoveNow(TimeSpan::FromDays(1));
  Did(user, Deed::Game);
  EXPECT_EQ(std::tuple(deeds.Today(Deed::Game), deeds.ThisWeek(Deed::Game)), std::tuple(1, 2));
  EXPECT_EQ(std::tuple(deeds.Since(start, Deed::Game), deeds.InAll(Deed::Game)), std::tuple(2, 4));
  // The counts of yesterday and last week are still known, because unclaimed rewards for them may be paid later than
  // the first deed of the new day or week.
  EXPECT_EQ(std::tuple(deeds.On(DayNo() - 1, Deed::Game), deeds.InWeek(WeekNo() - 1, Deed::Game)), std::tuple(1, 2));
  EXPECT_EQ(std::tuple(deeds.On(DayNo() - 2, Deed::Game), deeds.On(0, Deed::Game)), std::tuple(0, 0));
  DateTime::SetNow({});
}

}  // namespace
