#include "economy/shop/tables/RuleRosterTBL.h"

TABLE(RuleRosterTBL)

RuleRosterData RuleRosterTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0),
          .step = row.Int(1),
          .lineupIndex = row.Int(2),
          .lineupPosition = row.Int(3),
          .desc = row.StringId(4),
          .playerID = row.Ints<10>(5)};
}

const RuleRosterData* RuleRosterTBL::GetData(int uID, int step) {
  return FindRow([&](const auto& row) { return row.uID == uID && row.step == step; });
}
