#pragma once

#include "economy/items/ItemUnit.h"
#include "modes/season/SeasonSeries.h"
#include "modes/season/awards/AwardTypes.h"

struct SeasonPostSeasonRewardData;

/// What the tables promise; the server grants it.
namespace Season::Utility {

/// The row's three items, empty ones too; none without a row.
std::vector<ItemUnit> GetTeamRankReward(int teamRank, int difficult);
/// Gold, before the level's rate.
int GetPlayerRewardPoint(PlayerAwardType type, int ranking);
ItemUnit GetPlayerRewardItem(PlayerAwardType type, int ranking);
/// What winning or losing that series is sure to bring.
const SeasonPostSeasonRewardData* GetPostSeasonRewardData(SeasonSeries series, bool isWinner, int level);
/// The table's result for how far the user came; nothing without a post-season.
std::optional<int> CheckPostSeasonResultTBLIndex();

}  // namespace Season::Utility
