#include <gmock/gmock.h>

#include "match/simulation/records/PlayerRecRank.h"
#include "match/simulation/records/RankingMaker.h"
#include "match/simulation/records/RecordPoint.h"

TEST(RecordRanks, EachBoardKeepsItsOwnFourBits) {
  using enum UnitEnum::PlayerRecord;
  PlayerRecRank ranks;
  ranks.SetRanking(B_AVG, 3);
  ranks.SetRanking(P_ERA, 17);
  ranks.SetRanking(B_Game, 5);
  EXPECT_EQ(ranks.ToString(), "0x0010000000000003 , B_AVG(3), P_ERA(1)");
}

TEST(RecordRanks, EqualValuesShareAPlace) {
  RankingMaker maker;
  std::vector<int> places;
  for (float value : {900.f, 500.f, 0.f, 500.f, NAN, 300.f}) places.push_back(maker.GetRanking(value));
  EXPECT_THAT(places, testing::ElementsAre(1, 2, 0, 2, 0, 4));
}

TEST(RecordRanks, OnlyABandOfCountsHoldsItsUpperEnd) {
  FloatRecordPointList averages{{{0.3f, 0.35f, 10}}};
  EXPECT_EQ(averages.GetPoint(0.3f), 10);
  EXPECT_EQ(averages.GetPoint(0.35f), 0);
  Int32RecordPointList homeRuns{{{30, 39, 10}, {39, 49, 20}}};
  EXPECT_EQ(homeRuns.GetPoint(39), 10);
  EXPECT_EQ(homeRuns.GetPoint(49), 20);
}
