#pragma once

#include "app/tables/Table.h"

struct RulePlayerMarketListData {
  int topType1, topType2, playerUID, topRank;
};

/// The lists of the market's top players.
class RulePlayerMarketListTBL : public ListTable<RulePlayerMarketListTBL, RulePlayerMarketListData> {
 public:
  static std::vector<const RulePlayerMarketListData*> GetData(int topType1, int topType2);

 private:
  RulePlayerMarketListData ReadRow(const Row& row) override;
};
