#pragma once

#include "app/tables/Table.h"

struct RulePlayerExpData {
  int itemEffectID = 0;
  std::string itemdesc;
  int itemUID = 0;
  int64_t expValue = 0;
};

/// The experience that an item gives, by the item's effect value.
class RulePlayerExpTBL : public KeyedTable<RulePlayerExpTBL, RulePlayerExpData, &RulePlayerExpData::itemEffectID> {
 public:
  /// -1 without a row.
  static int64_t GetExpValue(int itemEffectID) { return Find(itemEffectID) ? Find(itemEffectID)->expValue : -1; }
  /// The experience that one piece of the item gives; 0 if it gives none.
  static int64_t ExpOfItem(int itemID);

 private:
  RulePlayerExpData ReadRow(const Row& row) override;
};
