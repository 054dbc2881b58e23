/*
 * Looks up rewards in the season's tables and translates post-season ranks into the tables'
 * `result`. A missing row gives no items, no gold or an empty item, so callers of these lookups
 * need no check of their own.
 */
#include "modes/season/rewards/RewardUtility.h"

#include "app/helpers/Lists.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/tables/SeasonPostSeasonRewardTBL.h"
#include "modes/season/tables/SeasonRewardTables.h"

namespace Season::Utility {
namespace {

/// The reward table's `result` for a rank in the post-season. The champion has the highest rank, but `result` 1.
int ResultOf(int seriesRank) { return kChampionRank + 1 - seriesRank; }

}  // namespace

std::vector<ItemUnit> GetTeamRankReward(int teamRank, int difficult) {
  const SeasonPennantRaceRewardData* row = SeasonPennantRaceRewardTBL::GetData(teamRank, difficult);
  if (!row) return {};
  return {row->rewardItems.begin(), row->rewardItems.end()};
}

int GetPlayerRewardPoint(PlayerAwardType type, int ranking) {
  const SeasonPlayerRewardData* row = SeasonPlayerRewardTBL::GetData(type, ranking);
  return row ? row->gold : 0;
}

ItemUnit GetPlayerRewardItem(PlayerAwardType type, int ranking) {
  const SeasonPlayerRewardData* row = SeasonPlayerRewardTBL::GetData(type, ranking);
  return row ? row->item : ItemUnit{};
}

const SeasonPostSeasonRewardData* GetPostSeasonRewardData(SeasonSeries series, bool isWinner, int level) {
  // A win counts as one rank more than a loss. In the series numbered `kChampionRank - 1`, the
  // winner reaches `kChampionRank` and gets result 1, the loser result 2. Outside the post-season
  // the table is asked for result 0.
  return SeasonPostSeasonRewardTBL::GetData(IsPostSeasonSeries(series) ? ResultOf(ToInt(series) + isWinner) : 0, level);
}

std::optional<int> CheckPostSeasonResultTBLIndex() {
  int rank = SeasonManager::Inst().seasonInfo.seriesRank;
  if (rank < ToInt(SeasonSeries::PostSeason_C) || rank > kChampionRank) return {};
  return ResultOf(rank);
}

}  // namespace Season::Utility
