/*
 * Feeds the burning gauge in steps of a tenth of a second and checks that the burning time starts
 * once, only after the shown gauge has caught up, and then empties the gauge.
 */
#include <gtest/gtest.h>

#include "match/modules/homerun/HRModeInfo.h"
#include "match/modules/homerun/HomerunDefineTBL.h"
#include "tests/support/Tables.h"

TEST(BurningGauge, AFullGaugeStartsTheBurningTimeOnce) {
  TableText fourSeconds(HomerunDefineTBL::Inst(), "0,0,0,0,0,4");
  Match::HRModeInfo gauge;
  int starts = 0;
  gauge.onBurningStart = [&] { ++starts; };
  auto run = [&](int tenths) {
    // `realDelta` is global, so it is put back afterwards; `run(22)` stands for 2.2 seconds.
    float former = std::exchange(Time::realDelta, 0.1f);
    for (; tenths > 0; --tenths) gauge.UpdateBurning();
    Time::realDelta = former;
  };

  gauge.AddBurning(0.9f);
  run(10);
  EXPECT_FLOAT_EQ(gauge.deltaBurning, 0.9f);
  gauge.AddBurning(0.3f);
  EXPECT_TRUE(gauge.isBurning);
  EXPECT_EQ(starts, 0) << "not before the shown gauge is full";
  run(22);
  gauge.AddBurning(0.5f);
  EXPECT_NEAR(gauge.deltaBurning, 0.5f, 0.1f);
  run(20);
  EXPECT_EQ(starts, 1);
  EXPECT_FALSE(gauge.isBurning);
  EXPECT_EQ(gauge.currBurning, 0);
}
