#include "cards/utility/ItemUtility.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/rewards/RewardUtility.h"
#include "modes/season/tables/SeasonActionPointTables.h"
#include "modes/season/tables/SeasonRewardTables.h"
#include "modes/season/tables/SeasonScheduleTBL.h"
#include "modes/season/tables/SeasonSpecTBL.h"
#include "modes/teams/TeamFactory.h"
#include "team/roster/RosterUtility.h"
#include "tests/support/Tables.h"

using namespace Season::Utility;

namespace {

TEST(SeasonTables, EveryLevelHasAFairScheduleAndItsRewards) {
  LoadTables();
  ASSERT_EQ(Count(SeasonSettingDifficultTBL::Rows()), Count(SeasonSpecTBL::Rows()));
  for (const SeasonSettingDifficult& level : SeasonSettingDifficultTBL::Rows()) {
    std::set<std::pair<int, int>> meetings, days;
    std::map<int, int> games;
    for (const SeasonScheduleData& game : SeasonScheduleTBL::GetSchedule(level.difficult)) {
      EXPECT_TRUE(meetings.emplace(game.homeTeamID, game.awayTeamID).second);
      for (int team : {game.homeTeamID, game.awayTeamID}) {
        EXPECT_TRUE(days.emplace(game.round, team).second);
        ++games[team];
      }
    }
    for (int team : GetSeasonSpecData(level.difficult)->teams) EXPECT_EQ(games[team], level.gameCount);
    EXPECT_EQ(GetSeasonTeamIDFromPlayerID(level.difficult, 7016), 907);

    std::vector<ItemUnit> items;
    for (int rank = 1; rank <= 5; ++rank) items.push_back(AtOrEmpty(GetTeamRankReward(rank, level.difficult), 0));
    for (const auto& step : SeasonActionPointRewardTBL::GetData(level.difficult)->step)
      items.push_back(step.rewardItem);
    for (const ItemUnit& item : items) EXPECT_TRUE(item.isValid() && Manage::Utility::GetItemData(item.itemID));
  }
  EXPECT_TRUE(SeasonScheduleTBL::GetSchedule(99).empty());
  EXPECT_FALSE(IsVaildSeason(99, 901) || IsVaildSeason(1, 996));
  EXPECT_THAT(SeasonSettingDifficultTBL::GetStringId({3, 1}), testing::ElementsAre(819011, 819013));
}

TEST(SeasonTables, OpponentsGetStrongerWithEachLevelAndTheRecommendedPowerBeatsThem) {
  LoadTables();
  int before = 0;
  for (int level = 1; level <= Count(SeasonSettingDifficultTBL::Rows()); ++level) {
    auto club = TeamFactory::_Build_AITeam(901, 0, GetSeasonDifficultStrength(level), true);
    int power = Manage::Utility::GetTeamPower(club.get());
    EXPECT_GT(power, before) << level;
    before = power;
    EXPECT_TRUE(level == 1 || GetSeasonDifficultData(level)->recommendTeamPower > power) << level;
  }
}

TEST(SeasonTables, AnActionPointStepIsEarnedOnReachingIt) {
  SeasonActionPointRewardData row{1, {{{100, {1, 1}}, {600, {2, 1}}, {300, {3, 1}}}}};
  EXPECT_EQ(row.GetRewardStep(2, 300).rewardItem.itemID, 3);
  EXPECT_FALSE(row.GetRewardStep(1, 300).rewardItem.isValid() || row.GetRewardStep(3, 999).rewardItem.isValid());
  EXPECT_EQ(row.GetMaxActionPoint(), 600);
  EXPECT_EQ(SeasonActionPointRewardData{}.GetMaxActionPoint(), 1);
}

}  // namespace
