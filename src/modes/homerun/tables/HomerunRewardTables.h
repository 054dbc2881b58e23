#pragma once

#include "app/tables/Table.h"
#include "economy/items/ItemUnit.h"

struct HomerunGameResultRewardData {
  int pointMin, pointMax;
  ItemUnit rewardItem;
};

/// What one game pays, by its score.
class HomerunGameResultRewardTBL : public ListTable<HomerunGameResultRewardTBL, HomerunGameResultRewardData> {
 public:
  /// Not valid for a score without a row.
  static ItemUnit GetRewardItemData(int point);

 private:
  HomerunGameResultRewardData ReadRow(const Row& row) override;
};

struct HomerunWeeklyResultRewardData {
  bool Covers(int rank) const { return rankingMIN <= rank && rank <= rankingMAX; }
  /// The gold first.
  std::vector<ItemUnit> rewards() const;

  int rankingMIN, rankingMAX, rewardMoney;
  ItemUnit rewardItem, rewardItem2;
};

/// What a week pays, by the final rank.
class HomerunWeeklyResultRewardTBL : public ListTable<HomerunWeeklyResultRewardTBL, HomerunWeeklyResultRewardData> {
 public:
  /// Null for a rank that earns nothing.
  static const HomerunWeeklyResultRewardData* GetRewardItemData(int rank);

 private:
  HomerunWeeklyResultRewardData ReadRow(const Row& row) override;
};
