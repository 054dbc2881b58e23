#include <gtest/gtest.h>

#include "league/tables/VersusUserGroupPointTBL.h"
#include "match/live/VersusEmoticonTBL.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/VersusUtility.h"
#include "modes/versus/widgets/PointGaugeValue.h"
#include "tests/support/Tables.h"

namespace {

using namespace Versus;

TEST(VersusRules, APromotionOrDemotionZoneNeedsAClassBeyondIt) {
  const std::string rest = ",a,b,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0\n";
  TableText rows(VersusUserGroupPointTBL::Inst(),
                 "1,1,0,0,99,10,10" + rest + "1,2,0,100,199,10,10" + rest + "1,3,0,300,399,10,10" + rest);
  using enum eBalanceType;
  const std::pair<int, eBalanceType> cases[] = {{0, Rank},   {88, Rank},        {89, Challenger}, {110, Demotion},
                                                {111, Rank}, {199, Challenger}, {250, Rank},      {399, Rank}};
  VersusInfo info(eModeType::Action, eInningType::Inning3);
  for (auto [point, stake] : cases) {
    info.rateInfo.SetCurrSeasonCurrPoint(point);
    EXPECT_EQ(info.GetBalance(true), stake) << point;
  }
  EXPECT_TRUE(info.IsChangeClass());
  for (int outside : {250, 1000}) info.rateInfo.SetCurrSeasonCurrPoint(outside);
  EXPECT_FALSE(info.IsChangeClass());
}

TEST(VersusRules, TheGaugeGivesEachZoneTheSameRoom) {
  const struct {
    int a, b, point;
    float share;
  } cases[] = {{100, 900, 50, 0.1f}, {100, 900, 500, 0.5f},  {100, 900, 950, 0.9f}, {100, 900, 1500, 1},
               {0, 900, 450, 0.4f},  {100, 1000, 800, 0.8f}, {100, 1000, 900, 0.9f}};
  for (auto [a, b, point, share] : cases) {
    PointGaugeValue gauge(0.2f, 0.8f);
    gauge.SetPoint(0, a, b, 1000);
    EXPECT_NEAR(gauge.GetValue(point), share, 0.002f) << a << " " << b << " " << point;
  }
}

TEST(VersusRules, ClubsWithEqualRatesShareAPlace) {
  TeamRankList list;
  EXPECT_FALSE(list.ApplyTeamRanking());
  list.teamRankList = {{1, 5, 0.5f}, {2, 6, 0.6f}, {3, 12, 0.6f}};
  list.ApplyTeamRanking();
  std::vector<std::pair<int, int>> places;
  for (const TeamRankInfo& team : list.teamRankList) places.push_back({team.teamNo, team.ranking});
  EXPECT_EQ(places, (decltype(places){{3, 1}, {2, 1}, {1, 3}}));
}

TEST(VersusRules, AWeeksRewardsAreSummedByItem) {
  using enum RewardInfo::Type;
  RewardInfo reward{{{PlayCount, {1, 100}}, {PointRank, {2, 5}}, {HomeRunRank, {1, 50}}}};
  EXPECT_EQ(reward.GetTotalRewardItem(), (std::vector<ItemUnit>{{1, 150}, {2, 5}}));
}

TEST(VersusRules, AnEmoticonsNameMayHaveTwoLines) {
  TableText rows(VersusEmoticonTBL::Inst(), "4,Good\\ngame,gg,1");
  EXPECT_EQ(VersusEmoticonTBL::GetData(4)->name, "Good\ngame");
  EXPECT_FALSE(VersusEmoticonTBL::GetData(5));
}

}  // namespace
