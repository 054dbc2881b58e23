#pragma once

#include "app/tables/Table.h"
#include "team/ability/TeamAbilityTypes.h"

struct ManageTeamAbilityFunctionData {
  int kind;
  TeamAbilityPosition position;
  int maxPlayer, addValue;
};

/// What a team badge adds for each card of a special kind in the lineup.
// Partial: only the columns and look-ups that are read so far.
class ManageTeamAbilityFunctionTBL : public ListTable<ManageTeamAbilityFunctionTBL, ManageTeamAbilityFunctionData> {
 public:
  static std::vector<const ManageTeamAbilityFunctionData*> GetKindData(int kind);

 private:
  ManageTeamAbilityFunctionData ReadRow(const Row& row) override;
};
