#pragma once

#include "modes/season/awards/PlayerAwardManager.h"
#include "user/items/ItemUnit.h"

class SeasonManager;

namespace Season {

/// The rewards that the user's team can expect now, and those that it could expect at the last refresh.
struct ExpectedRewardInfo {
  /// Awards of the team's players: `...Value` counts them, `...Point` is the gold that they pay.
  struct AwardInfo {
    void Apply(PlayerAwards list, int ranking);

    int prevValue = 0, prevPoint = 0, currValue = 0, currPoint = 0;
    PlayerAwards players;
  };
  /// The team's rank: the values are ranks, the items are what those ranks earn.
  struct ItemInfo {
    void Apply(int value, std::vector<ItemUnit> items);

    int prevValue = 0, currValue = 0;
    std::vector<ItemUnit> prevItems, currItems;
  };

  void RefreshRewardInfo(const SeasonManager& sMgr);
  int GetTotalPoint(bool isPrevious) const { return isPrevious ? goldenGlove.prevPoint : goldenGlove.currPoint; }

  ItemInfo teamRanking;
  AwardInfo goldenGlove;
};

/// The rewards that the server has granted: first for the pennant race, later for the post-season, too.
struct ProvidedRewardInfo {
  void Clear() { *this = {}; }
  std::string ToString() const;

  int seasonMVP = 0, seasonRank = 0, goldenGlove = 0, playerRecord = 0, seriesMVP = 0, seriesRank = 0;
  std::vector<ItemUnit> rewardItems;
};

struct RewardInfo {
  void Clear() { *this = {}; }

  ExpectedRewardInfo expectedRewardInfo;
  ProvidedRewardInfo providedRewardInfo;
};

}  // namespace Season
