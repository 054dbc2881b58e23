#pragma once

#include "app/tables/Table.h"

struct RulePlayerOptionData {
  int uid;
  uint8_t optionType, leagueSale, divisionSale, positionSale;
  uint8_t overallSale;
};

/// The kind of options of each option pack, and the sale percentages of its filters.
class RulePlayerOptionTBL : public ListTable<RulePlayerOptionTBL, RulePlayerOptionData> {
 public:
  static const RulePlayerOptionData* GetData(int uid) { return FindRow(&RulePlayerOptionData::uid, uid); }

 private:
  RulePlayerOptionData ReadRow(const Row& row) override;
};
