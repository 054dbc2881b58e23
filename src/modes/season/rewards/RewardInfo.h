#pragma once

#include "economy/items/ItemUnit.h"
#include "modes/season/awards/PlayerAwardManager.h"

class SeasonManager;

namespace Season {

/// What the user's team stands to receive, beside what it did before the last refresh.
struct ExpectedRewardInfo {
  /// The value is a number of awards.
  struct AwardInfo {
    void Apply(PlayerAwards list, int ranking);

    int prevValue = 0, prevPoint = 0, currValue = 0, currPoint = 0;
    PlayerAwards players;
  };
  /// The value is a rank.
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

/// What the server has granted, for the pennant race and then for the post-season.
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
