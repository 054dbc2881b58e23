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
class RulePackageTBL : public ListTable<RulePackageTBL, RulePackageData> {
 public:
  static const RulePackageData* GetData(int uID) { return FindRow(&RulePackageData::uID, uID); }

 private:
  RulePackageData ReadRow(const Row& row) override;
};
