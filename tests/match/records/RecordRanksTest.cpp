#include <gmock/gmock.h>

#include "cards/records/PlayerRecRank.h"
#include "cards/records/RankingMaker.h"
#include "match/records/RecordPoint.h"

TEST(RecordRanks, EachRankIsStoredInFourBitsOfItsOwn) {
  using enum UnitEnum::PlayerRecord;
  PlayerRecRank ranks;
  for (auto [board, place] : {std::pair(B_AVG, 15), {B_AVG, 3}, {P_ERA, 17}, {B_Game, 5}})
    ranks.SetRanking(board, place);
  EXPECT_EQ(ranks.ToString(), "0x0010000000000003 , B_AVG(3), P_ERA(1)");
}

TEST(RecordRanks, EqualValuesShareAPlace) {
  RankingMaker maker;
  std::vector<int> places;
  for (float value : {900.f, 500.f, 0.f, 500.f, NAN, 300.f}) places.push_back(maker.GetRanking(value));
  EXPECT_THAT(places, testing::ElementsAre(1, 2, 0, 2, 0, 4));
}

TEST(RecordRanks, ARangeOfRatesExcludesItsUpperEndButARangeOfCountsDoesNot) {
  FloatRecordPointList averages{{{0.3f, 0.35f, 10}}};
  EXPECT_EQ(averages.GetPoint(0.3f), 10);
  EXPECT_EQ(averages.GetPoint(0.35f), 0);
  Int32RecordPointList homeRuns{{{30, 39, 10}, {39, 49, 20}}};
  EXPECT_EQ(homeRuns.GetPoint(39), 10);
  EXPECT_EQ(homeRuns.GetPoint(49), 20);
}
