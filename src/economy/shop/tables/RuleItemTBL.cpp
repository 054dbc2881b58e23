#include "economy/shop/tables/RuleItemTBL.h"

TABLE(RuleItemTBL)

static std::vector<DetailsRuleItem> ReadCandidates(const Row& row) {
  std::vector<DetailsRuleItem> items;
  for (int cell = 4; Count(items) < 10 && row.Int(cell) != 0; cell += 3)
    items.push_back({row.Int(cell), row.Long(cell + 1), row.Long(cell + 2)});
  return items;
}

RuleItemData RuleItemTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0),
          .name = row.Text(1),
          .packageKind = row.Int(2),
          .packageValue = row.Int(3),
          .lstDetailsItem = ReadCandidates(row)};
}
