#pragma once

#include "app/tables/Table.h"

struct RuleTeamCheckData {
  int UID;
  uint8_t teamID;
  int itemUID;
};

/// Some products of the shop are a different item for each team. This table names those items.
class RuleTeamCheckTBL : public ListTable<RuleTeamCheckTBL, RuleTeamCheckData> {
 public:
  static const RuleTeamCheckData* GetData(int ruleUID, uint8_t teamID);
  /// 0 if the product has nothing for that team.
  static int GetItemID(int ruleUID, uint8_t teamID) {
    const RuleTeamCheckData* rule = GetData(ruleUID, teamID);
    return rule ? rule->itemUID : 0;
  }

 private:
  RuleTeamCheckData ReadRow(const Row& row) override;
};
