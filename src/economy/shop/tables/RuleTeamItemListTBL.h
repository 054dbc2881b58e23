#pragma once

#include "app/tables/Table.h"

struct RuleTeamItemData {
  int groupID, teamNO, itemID;
};

/// With a team-select pack, the user chooses one of several packs. These are the packs, one for each team.
class RuleTeamItemListTBL : public ListTable<RuleTeamItemListTBL, RuleTeamItemData> {
 public:
  static std::vector<const RuleTeamItemData*> GetDataList(int groupID) {
    return FindRows(&RuleTeamItemData::groupID, groupID);
  }

 private:
  RuleTeamItemData ReadRow(const Row& row) override;
};
