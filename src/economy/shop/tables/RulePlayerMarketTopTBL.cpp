#include "economy/shop/tables/RulePlayerMarketTopTBL.h"

TABLE(RulePlayerMarketTopTBL)

RulePlayerMarketTopData RulePlayerMarketTopTBL::ReadRow(const Row& row) {
  return {.uid = row.Int(0), .topType1 = row.Int(2), .topType2 = row.Int(3), .onOff = row.Byte(4)};
}
