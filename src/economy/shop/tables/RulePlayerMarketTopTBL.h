#pragma once

#include "app/tables/Table.h"

struct RulePlayerMarketTopData {
  bool isValid() const { return topType1 >= 1 && topType2 > 0; }

  int uid, topType1, topType2;
  uint8_t onOff;
};

/// For each card pack, the list in `RulePlayerMarketListTBL` from which it takes its cards.
class RulePlayerMarketTopTBL : public ListTable<RulePlayerMarketTopTBL, RulePlayerMarketTopData> {
 public:
  static const RulePlayerMarketTopData* GetData(int uid) { return FindRow(&RulePlayerMarketTopData::uid, uid); }

 private:
  RulePlayerMarketTopData ReadRow(const Row& row) override;
};
