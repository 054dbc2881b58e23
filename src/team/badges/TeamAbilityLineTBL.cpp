/*
 * Reads the pieces of line that join the badges of a tree, and picks out those of one tree.
 */
#include "team/badges/TeamAbilityLineTBL.h"

TABLE(TeamAbilityLineTBL)

TeamAbilityType TeamAbilityLineData::playerType() const {
  // The badge where the line begins decides the tree; the badge at its end is not looked at.
  TeamAbilityType family = FamilyOf(teamAbilityID);
  return family == TeamAbilityType::Batter || family == TeamAbilityType::Pitcher ? family : TeamAbilityType::All;
}

TeamAbilityLineData TeamAbilityLineTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4), row.Enum<DirectionType>(5)};
}

std::vector<const TeamAbilityLineData*> TeamAbilityLineTBL::GetDataByPlayerType(TeamAbilityType type) {
  return FindRows([&](const TeamAbilityLineData& line) { return line.playerType() == type; });
}
