#pragma once

#include "app/tables/Table.h"
#include "team/ability/TeamAbilityTypes.h"

/// A piece of line from the middle of one cell to the middle of its neighbour.
struct TeamAbilityLineData {
  TreePosition pos() const { return {row - 1, column - 1}; }
  /// The tree to which the line belongs; `All` if it is in neither.
  TeamAbilityType playerType() const;

  /// The badge that lights the line, and the one that it leads to.
  int teamAbilityID, endTeamAbilityID;
  int index, column, row;
  DirectionType type;
};

/// The lines between the badges of the trees.
class TeamAbilityLineTBL : public ListTable<TeamAbilityLineTBL, TeamAbilityLineData> {
 public:
  static std::vector<const TeamAbilityLineData*> GetDataByPlayerType(TeamAbilityType type);

 private:
  TeamAbilityLineData ReadRow(const Row& row) override;
};
