#include "economy/shop/tables/RulePlayerOptionListTBL.h"

TABLE(RulePlayerOptionListTBL)

bool RulePlayerOptionListTBL::Load() {
  return ReadRows([this](const Row& row) {
    RulePlayerOptionListData& kind = dicData[row.Byte(0)];
    kind.optionType = row.Byte(0);
    kind.filterInfoList.push_back({row.Enum<ShopOptionFilterType>(1), row.Byte(2), row.Int(3), row.Int(4),
                                   row.StringId(5), row.Long(6), row.Long(7)});
  });
}
