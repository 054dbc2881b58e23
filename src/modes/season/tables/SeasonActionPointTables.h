#pragma once

#include "app/tables/Table.h"
#include "economy/items/ItemUnit.h"

struct SeasonActionPointData {
  /// The `PlayerRecord` that the server counts.
  int actionType = 0;
  int actionPoint = 0, actionStringID = 0;
};

/// The kinds of play that earn action points.
class SeasonActionPointTBL : public ListTable<SeasonActionPointTBL, SeasonActionPointData> {
 public:
  static constexpr int maxData = 8;

 private:
  SeasonActionPointData ReadRow(const Row& row) override;
};

struct SeasonActionPointRewardData {
  struct Step {
    /// The season's total that earns it.
    int actionPoint = 0;
    ItemUnit rewardItem;
  };

  Step GetRewardStep(int index) const { return AtOrEmpty(step, index); }
  /// Empty unless that total has reached it.
  Step GetRewardStep(int index, int userActionPoint) const;
  /// At least 1.
  int GetMaxActionPoint() const;

  int level = 0;
  std::array<Step, 3> step;
};

/// What a season's action points earn at each level.
class SeasonActionPointRewardTBL
    : public KeyedTable<SeasonActionPointRewardTBL, SeasonActionPointRewardData, &SeasonActionPointRewardData::level> {
 public:
  static const SeasonActionPointRewardData* GetData(int level);

 private:
  SeasonActionPointRewardData ReadRow(const Row& row) override;
};
