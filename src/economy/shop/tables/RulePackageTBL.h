#pragma once

#include "app/tables/Table.h"

struct PackageDetailsItem {
  int uID;
  int64_t itemCount;
};

struct RulePackageData {
  int uID, packageCount;
  std::vector<PackageDetailsItem> lstDetailsItem;
};

/// The contents of each package.
class RulePackageTBL : public KeyedTable<RulePackageTBL, RulePackageData, &RulePackageData::uID> {
  RulePackageData ReadRow(const Row& row) override;
};
