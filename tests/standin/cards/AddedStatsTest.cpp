/*
 * Compares the added stats of a new card with those after one training that gains three points of
 * power.
 */
#include <gmock/gmock.h>

#include "standin/User.h"
#include "tests/support/Tables.h"

TEST(AddedStats, AreWhatTheCardHasGrownAndNothingElse) {
  LoadTables();
  StandIn::Card card = StandIn::Card::New(1001);
  EXPECT_THAT(card.AddedStats(), testing::Each(0));
  StatValues gains{};
  At(gains, PlayerAddStat::B_Power) = 3;
  card.training = {{.phase = 1, .grade = 1, .gains = gains}};
  const auto grown = card.AddedStats();
  EXPECT_EQ(At(grown, PlayerAddStat::B_Power), 3);
  // A sum of 3 leaves nothing for the other stats.
  EXPECT_EQ(std::reduce(grown.begin(), grown.end(), 0), 3);
}
