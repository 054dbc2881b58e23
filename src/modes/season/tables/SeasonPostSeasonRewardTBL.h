#pragma once

#include "app/tables/Table.h"
#include "user/items/ItemUnit.h"

struct SeasonPostSeasonRewardData {
  static int MakeCode(int result, int difficult) { return result * 10000 + difficult; }
  int code() const { return MakeCode(result, difficult); }
  int GetRewardCount() const { return std::ranges::count_if(rewardItems, &ItemUnit::isValid); }
  /// Empty if there is no such item.
  ItemUnit GetRewardItem(int index) const { return AtOrEmpty(rewardItems, index); }

  /// 1 for the champion, 2 for a lost final, and so on down to 5 for a loss in the first stage.
  int result = 0;
  int difficult = 0, rewardMoney = 0;
  std::array<ItemUnit, 3> rewardItems;
};

/// What each outcome of the post-season pays at each level.
class SeasonPostSeasonRewardTBL
    : public KeyedTable<SeasonPostSeasonRewardTBL, SeasonPostSeasonRewardData, &SeasonPostSeasonRewardData::code> {
 public:
  static const SeasonPostSeasonRewardData* GetData(int result, int difficult);

 private:
  SeasonPostSeasonRewardData ReadRow(const Row& row) override;
};
