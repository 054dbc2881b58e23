#include "economy/shop/tables/RuleTeamItemListTBL.h"

TABLE(RuleTeamItemListTBL)

RuleTeamItemData RuleTeamItemListTBL::ReadRow(const Row& row) {
  return {.groupID = row.Int(0), .teamNO = row.Int(1), .itemID = row.Int(2)};
}
