#include "economy/shop/tables/RulePlayerOptionTBL.h"

TABLE(RulePlayerOptionTBL)

RulePlayerOptionData RulePlayerOptionTBL::ReadRow(const Row& row) {
  return {.uid = row.Int(0),
          .optionType = row.Byte(2),
          .leagueSale = row.Byte(3),
          .divisionSale = row.Byte(4),
          .positionSale = row.Byte(5),
          .overallSale = row.Byte(6)};
}
