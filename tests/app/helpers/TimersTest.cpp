#include "app/frame/GameSetting.h"
#include "app/helpers/ExpireTimer.h"
#include "app/helpers/InactiveTimer.h"
#include "tests/support/Tables.h"
#include "tests/support/engine/EngineTest.h"

struct Timers : EngineTest {};

TEST_F(Timers, ACountdownShowsItsLargestUnits) {
  LoadTables();
  GameSetting::Language = GameSetting::LANGUAGE::ENG;
  DateTime::SetNow(DateTime(2026, 5, 1));
  const std::pair<std::array<int, 3>, const char*> cases[] = {{{26, 3, 0}, "1d 2h|1d 2h|00"},
                                                              {{2, 5, 9}, "2h 5m|02:05|09"},
                                                              {{0, 3, 4}, "03 : 04|00:03|04"},
                                                              {{0, 0, 59}, "59|00:00|59"},
                                                              {{0, 0, 0}, "--|--|--"}};
  ExpireTimer timer;
  EXPECT_TRUE(timer.isExpire());
  for (auto [left, texts] : cases) {
    timer.Active(left[0], left[1], left[2]);
    EXPECT_EQ(Join({timer.ToString(), timer.ToStringMin(), timer.ToStringSec()}, "|"), texts);
  }

  timer.Active(std::numeric_limits<float>::max());
  EXPECT_GT(timer.totalDays(), 1e6);
  timer.Active(std::numeric_limits<float>::lowest());
  EXPECT_TRUE(timer.isExpire());
  DateTime::SetNow(std::nullopt);
}

TEST_F(Timers, ADeadlineIgnoresTheDevicesClock) {
  DateTime::SetNow(DateTime(2026, 5, 1));
  ExpireTimer timer;
  timer.Active(60);
  DateTime::SetNow(DateTime(2027, 5, 1));
  DateTime::MoveNow(TimeSpan::FromSeconds(20));
  EXPECT_EQ(timer.totalSeconds(), 40);
  DateTime::SetNow(std::nullopt);
  EXPECT_NEAR(timer.totalSeconds(), 40, 5);
}

TEST_F(Timers, AnObjectHidesAfterEachShowingButCallsBackOnce) {
  Ref<Object> bubble = Object::Create("Bubble");
  int calls = 0;
  InactiveTimer::Active(bubble, 0.2f);
  InactiveTimer::Active(bubble, 1, [&] { ++calls; }, true);
  for (int showing = 0; showing < 2; ++showing) {
    bubble->SetActive(true);
    driver.Wait(0.9f);
    EXPECT_TRUE(bubble->activeSelf());
    driver.Wait(0.2f);
    EXPECT_FALSE(bubble->activeSelf());
    EXPECT_EQ(calls, 1);
  }
}
