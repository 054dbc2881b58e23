#pragma once

#include "app/tables/Table.h"
#include "team/ability/TeamAbilityTypes.h"

struct ManageTeamAbilityFunctionData {
  int kind;
  TeamAbilityPosition position;
  int maxPlayer, addValue;
};

/// What a team badge adds for each card of a special kind in the lineup.
class ManageTeamAbilityFunctionTBL : public ListTable<ManageTeamAbilityFunctionTBL, ManageTeamAbilityFunctionData> {
 public:
  static std::vector<const ManageTeamAbilityFunctionData*> GetKindData(int kind);
  static const ManageTeamAbilityFunctionData* GetData(int kind, bool isPitcher);

 private:
  ManageTeamAbilityFunctionData ReadRow(const Row& row) override;
};
