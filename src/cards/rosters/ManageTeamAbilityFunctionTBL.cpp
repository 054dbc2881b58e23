#include "cards/rosters/ManageTeamAbilityFunctionTBL.h"

TABLE(ManageTeamAbilityFunctionTBL)

ManageTeamAbilityFunctionData ManageTeamAbilityFunctionTBL::ReadRow(const Row& row) {
  return {.kind = row.Int(0),
          .position = row.Enum<TeamAbilityPosition>(1),
          .maxPlayer = row.Int(2),
          .addValue = row.Int(3)};
}

std::vector<const ManageTeamAbilityFunctionData*> ManageTeamAbilityFunctionTBL::GetKindData(int kind) {
  return FindRows(&ManageTeamAbilityFunctionData::kind, kind);
}

const ManageTeamAbilityFunctionData* ManageTeamAbilityFunctionTBL::GetData(int kind, bool isPitcher) {
  return FindRow(
      [&](auto& row) { return row.kind == kind && (row.position == TeamAbilityPosition::All_P) == isPitcher; });
}
