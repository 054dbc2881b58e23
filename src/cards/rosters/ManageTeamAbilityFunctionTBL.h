#pragma once

#include "app/tables/Table.h"
#include "cards/rosters/TeamAbilityTypes.h"

struct ManageTeamAbilityFunctionData {
  int kind;
  TeamAbilityPosition position;
  int maxPlayer, addValue;
};

/// A roster's team badge makes the players of one club stronger. This is its extra bonus for each card of certain
/// kinds; at most `maxPlayer` cards count.
class ManageTeamAbilityFunctionTBL : public ListTable<ManageTeamAbilityFunctionTBL, ManageTeamAbilityFunctionData> {
 public:
  static std::vector<const ManageTeamAbilityFunctionData*> GetKindData(int kind);
  static const ManageTeamAbilityFunctionData* GetData(int kind, bool isPitcher);

 private:
  ManageTeamAbilityFunctionData ReadRow(const Row& row) override;
};
