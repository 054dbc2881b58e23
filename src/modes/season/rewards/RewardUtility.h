#pragma once

#include "modes/season/SeasonSeries.h"
#include "modes/season/awards/AwardTypes.h"
#include "user/items/ItemUnit.h"

struct SeasonPostSeasonRewardData;

/// The season's rewards according to the tables; the server grants them.
namespace Season::Utility {

/// Returns the three items of the table's row, empty ones included; nothing without a row.
std::vector<ItemUnit> GetTeamRankReward(int teamRank, int difficult);
/// The gold for an award, before the level's rate is applied.
int GetPlayerRewardPoint(PlayerAwardType type, int ranking);
ItemUnit GetPlayerRewardItem(PlayerAwardType type, int ranking);
/// The reward that is certain once that series is won or lost.
const SeasonPostSeasonRewardData* GetPostSeasonRewardData(SeasonSeries series, bool isWinner, int level);
/// How far the user came in the post-season, as the reward table's `result` says it: 1 for the champion. Nothing if
/// they weren't in it.
std::optional<int> CheckPostSeasonResultTBLIndex();

}  // namespace Season::Utility
