#pragma once

#include "app/tables/Table.h"

struct RulePlayerMarketListData {
  int topType1, topType2, playerUID, topRank;
};

/// The lists of players from which card packs take their cards. `topType1` and `topType2` name the list.
class RulePlayerMarketListTBL : public ListTable<RulePlayerMarketListTBL, RulePlayerMarketListData> {
 public:
  static std::vector<const RulePlayerMarketListData*> GetData(int topType1, int topType2);

 private:
  RulePlayerMarketListData ReadRow(const Row& row) override;
};
