#pragma once

#include "app/tables/Table.h"

struct RulePlayerOptionData {
  int uid;
  uint8_t optionType, leagueSale, divisionSale, positionSale;
  uint8_t overallSale;
};

/// Some card packs let the buyer choose, for instance, the league of the players. This says which list of such options
/// each pack has, and the discounts on them in percent.
class RulePlayerOptionTBL : public ListTable<RulePlayerOptionTBL, RulePlayerOptionData> {
 public:
  static const RulePlayerOptionData* GetData(int uid) { return FindRow(&RulePlayerOptionData::uid, uid); }

 private:
  RulePlayerOptionData ReadRow(const Row& row) override;
};
