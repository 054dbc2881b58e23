/*
 * Uses up a daily and a weekly limit, three spends each, on a Saturday and then moves the clock to
 * see which of them starts over.
 */
#include "engine/base/Date.h"
#include "standin/adverts/Adverts.h"

using StandIn::Adverts;

TEST(StandInAdverts, LimitsStartOverEveryDayOrWeek) {
  const DateTime kSunday(2026, 12, 27);
  DateTime::SetNow(kSunday - TimeSpan::FromDays(1));
  Adverts adverts{.waitSeconds = 0};
  auto spend = [&](Adverts::Limit& limit) {
    adverts.completed = ADCategory::Main;
    return adverts.Spend(limit, ADCategory::Main);
  };
  Adverts::Limit &daily = adverts.counted[0], &weekly = adverts.timed[0];
  for (bool expected : {true, true, true, false}) {
    EXPECT_EQ(spend(daily), expected);
    EXPECT_EQ(spend(weekly), expected);
  }
  adverts.board.lstBingo[0] = ADBingoData::BingoItemState::Complete;

  // The daily limit starts over on Sunday, but the weekly one and the completed bingo square wait
  // for Monday.
  DateTime::SetNow(kSunday);
  EXPECT_TRUE(spend(daily) && !spend(weekly) && !adverts.IsOpen(0));
  DateTime::SetNow(kSunday + TimeSpan::FromDays(1));
  EXPECT_TRUE(spend(weekly) && adverts.IsOpen(0));
  DateTime::SetNow(std::nullopt);
}
