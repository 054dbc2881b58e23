#include "economy/shop/tables/RulePlayerMarketListTBL.h"

TABLE(RulePlayerMarketListTBL)

RulePlayerMarketListData RulePlayerMarketListTBL::ReadRow(const Row& row) {
  return {.topType1 = row.Int(0), .topType2 = row.Int(1), .playerUID = row.Int(2), .topRank = row.Int(3)};
}

std::vector<const RulePlayerMarketListData*> RulePlayerMarketListTBL::GetData(int topType1, int topType2) {
  return FindRows([&](const auto& row) { return row.topType1 == topType1 && row.topType2 == topType2; });
}
