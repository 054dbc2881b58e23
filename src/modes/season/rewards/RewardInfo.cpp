/*
 * Works out what the user's team can expect for its rank and its golden gloves. Each refresh moves
 * the current figures to the previous ones, so two refreshes in a row without a change make both
 * equal.
 */
#include "modes/season/rewards/RewardInfo.h"

#include "modes/season/SeasonManager.h"
#include "modes/season/rewards/RewardUtility.h"

namespace Season {

void ExpectedRewardInfo::AwardInfo::Apply(PlayerAwards list, int ranking) {
  int point = 0;
  for (const PlayerAwardInfo& award : list) point += Utility::GetPlayerRewardPoint(award.type, ranking);
  prevValue = std::exchange(currValue, Count(list));
  prevPoint = std::exchange(currPoint, point);
  // Moved last, because the sum and the count above still read `list`.
  players = std::move(list);
}

void ExpectedRewardInfo::ItemInfo::Apply(int value, std::vector<ItemUnit> items) {
  prevValue = std::exchange(currValue, value);
  prevItems = std::exchange(currItems, std::move(items));
}

void ExpectedRewardInfo::RefreshRewardInfo(const SeasonManager& sMgr) {
  // Without a user team the rank is 0, and the table is asked for that rank.
  int rank = sMgr.userTeam() ? sMgr.userTeam()->ranking() : 0;
  teamRanking.Apply(rank, Utility::GetTeamRankReward(rank, sMgr.seasonLevel()));
  goldenGlove.Apply(sMgr.leaders.playerAwardMgr.GatherGoldenGloveOfTeam(sMgr.userTeamID()), 1);
}

std::string ProvidedRewardInfo::ToString() const {
  return Format("PR(MVP.{0},R.{1},GG.{2},PR.{3}), PS(MVP.{4},R.{5}), (I.{6})", seasonMVP, seasonRank, goldenGlove,
                playerRecord, seriesMVP, seriesRank, rewardItems.size());
}

}  // namespace Season
