#pragma once

#include "app/tables/Table.h"

struct RuleTeamItemData {
  int groupID, teamNO, itemID;
};

/// The packs that a team-select pack offers to choose from, one for each team.
class RuleTeamItemListTBL : public ListTable<RuleTeamItemListTBL, RuleTeamItemData> {
 public:
  static std::vector<const RuleTeamItemData*> GetDataList(int groupID) {
    return FindRows(&RuleTeamItemData::groupID, groupID);
  }

 private:
  RuleTeamItemData ReadRow(const Row& row) override;
};
