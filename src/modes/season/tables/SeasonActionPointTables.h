#pragma once

#include "app/tables/Table.h"
#include "user/items/ItemUnit.h"

struct SeasonActionPointData {
  /// The `PlayerRecord` for which the server grants the points.
  int actionType = 0;
  int actionPoint = 0, actionStringID = 0;
};

/// The kinds of play that earn action points, such as hits. The user's team collects these points throughout a season.
class SeasonActionPointTBL : public ListTable<SeasonActionPointTBL, SeasonActionPointData> {
 public:
  static constexpr int maxData = 8;

 private:
  SeasonActionPointData ReadRow(const Row& row) override;
};

struct SeasonActionPointRewardData {
  struct Step {
    /// The season's total of action points that earns the reward.
    int actionPoint = 0;
    ItemUnit rewardItem;
  };

  Step GetRewardStep(int index) const { return AtOrEmpty(step, index); }
  /// The reward step, or an empty one if the user has too few points for it.
  Step GetRewardStep(int index, int userActionPoint) const;
  /// The points of the highest step, at least 1.
  int GetMaxActionPoint() const;

  int level = 0;
  std::array<Step, 3> step;
};

/// The rewards for a season's action points, for each level of difficulty.
class SeasonActionPointRewardTBL
    : public KeyedTable<SeasonActionPointRewardTBL, SeasonActionPointRewardData, &SeasonActionPointRewardData::level> {
 public:
  static const SeasonActionPointRewardData* GetData(int level);

 private:
  SeasonActionPointRewardData ReadRow(const Row& row) override;
};
