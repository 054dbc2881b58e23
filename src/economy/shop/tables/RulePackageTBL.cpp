#include "economy/shop/tables/RulePackageTBL.h"

TABLE(RulePackageTBL)

static std::vector<PackageDetailsItem> ReadContents(const Row& row) {
  std::vector<PackageDetailsItem> items;
  for (int cell = 3; Count(items) < 10 && row.Int(cell) != 0; cell += 2)
    items.push_back({row.Int(cell), row.Long(cell + 1)});
  return items;
}

RulePackageData RulePackageTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0), .packageCount = row.Int(2), .lstDetailsItem = ReadContents(row)};
}
