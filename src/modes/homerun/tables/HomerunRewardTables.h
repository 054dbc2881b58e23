#pragma once

#include "app/tables/Table.h"
#include "user/items/ItemUnit.h"

struct HomerunGameResultRewardData {
  bool Covers(int point) const { return pointMin <= point && point <= pointMax; }

  int pointMin, pointMax;
  ItemUnit rewardItem;
};

/// The item that one game pays, by the range in which its score lies.
class HomerunGameResultRewardTBL : public ListTable<HomerunGameResultRewardTBL, HomerunGameResultRewardData> {
 public:
  /// An invalid item when no range covers the score.
  static ItemUnit GetRewardItemData(int point);

 private:
  HomerunGameResultRewardData ReadRow(const Row& row) override;
};

struct HomerunWeeklyResultRewardData {
  bool Covers(int rank) const { return rankingMIN <= rank && rank <= rankingMAX; }
  /// The three rewards as items; `rewardMoney` is the first.
  std::vector<ItemUnit> rewards() const;

  int rankingMIN, rankingMAX, rewardMoney;
  ItemUnit rewardItem, rewardItem2;
};

/// What a week pays, by the range in which the final rank lies.
class HomerunWeeklyResultRewardTBL : public ListTable<HomerunWeeklyResultRewardTBL, HomerunWeeklyResultRewardData> {
 public:
  /// The range that covers the rank; null for a rank that earns nothing.
  static const HomerunWeeklyResultRewardData* GetRewardItemData(int rank);

 private:
  HomerunWeeklyResultRewardData ReadRow(const Row& row) override;
};
