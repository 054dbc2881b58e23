#include "economy/shop/tables/RulePlayerOptionListTBL.h"

TABLE(RulePlayerOptionListTBL)

bool RulePlayerOptionListTBL::Load() {
  return ReadRows([this](const Row& row) {
    RulePlayerOptionListData& kind = dicData[row.Byte(0)];
    kind.optionType = row.Byte(0);
    kind.filterInfoList.push_back({.filterType = row.Enum<ShopOptionFilterType>(1),
                                   .optionIndex = row.Byte(2),
                                   .optionValue1 = row.Int(3),
                                   .optionValue2 = row.Int(4),
                                   .optionStringID = row.StringId(5),
                                   .optionCost = row.Long(6),
                                   .optionRealCost = row.Long(7)});
  });
}
