#include "team/growth/materials/RulePlayerExpTBL.h"

#include "user/items/ItemTBL.h"

TABLE(RulePlayerExpTBL)

RulePlayerExpData RulePlayerExpTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Text(1), row.Int(2), row.Long(3)};
}

int64_t RulePlayerExpTBL::ExpOfItem(int itemID) {
  const ItemTBLData* item = ItemTBL::Find(itemID);
  return item ? std::max<int64_t>(GetExpValue(item->itemEffectValue), 0) : 0;
}
