#include "economy/shop/tables/RuleTeamCheckTBL.h"

TABLE(RuleTeamCheckTBL)

RuleTeamCheckData RuleTeamCheckTBL::ReadRow(const Row& row) {
  return {.UID = row.Int(0), .teamID = row.Byte(1), .itemUID = row.Int(2)};
}

const RuleTeamCheckData* RuleTeamCheckTBL::GetData(int ruleUID, uint8_t teamID) {
  return FindRow([&](const auto& row) { return row.UID == ruleUID && row.teamID == teamID; });
}
