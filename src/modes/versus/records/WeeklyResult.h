#pragma once

#include "league/VersusTypes.h"
#include "user/items/ItemUnit.h"

namespace Versus {

/// Where the user stood at the end of a week.
struct ResultInfo {
  int seasonNo = 0, playCount = 0, rankPoint = 0;
  /// The user's places in the rankings; 0 for none.
  int rank_Point = 0, rank_Successive = 0, rank_HomeRun = 0, rank_StrikeOut = 0;
};

/// What a week has earned the user.
struct RewardInfo {
  NESTED_ENUM(Type, int, PlayCount, PointRank, SuccessiveRank, HomeRunRank, StrikeOutRank)
  struct RewardItemEx {
    Type type;
    ItemUnit item;
  };

  static eRankKind GetRankKind(Type type);
  /// Lists each item once, with the sum of its counts.
  std::vector<ItemUnit> GetTotalRewardItem() const;

  /// Contains no invalid items.
  std::vector<RewardItemEx> rewardItems;
  std::vector<int> trophyRewards;
};

}  // namespace Versus
