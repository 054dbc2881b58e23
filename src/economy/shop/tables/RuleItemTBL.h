#pragma once

#include "app/tables/Table.h"

struct DetailsRuleItem {
  int uID;
  int64_t itemCount, percent;
};

struct RuleItemData {
  int uID;
  std::string name;
  int packageKind, packageValue;
  std::vector<DetailsRuleItem> lstDetailsItem;
};

/// The items that can come out of each random pack. The server makes the choice.
class RuleItemTBL : public ListTable<RuleItemTBL, RuleItemData> {
 public:
  static const RuleItemData* GetData(int uID) { return FindRow(&RuleItemData::uID, uID); }

 private:
  RuleItemData ReadRow(const Row& row) override;
};
