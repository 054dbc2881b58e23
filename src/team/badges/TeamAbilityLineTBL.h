#pragma once

#include "app/tables/Table.h"
#include "cards/rosters/TeamAbilityTypes.h"

/// In the badge tree, lines lead from each badge to those that need it. This is a piece of such a line, from the middle
/// of one cell to the middle of its neighbour.
struct TeamAbilityLineData {
  TreePosition pos() const { return {row - 1, column - 1}; }
  /// The tree to which the line belongs, `Pitcher` or `Batter`; `All` if its badge is in no tree.
  TeamAbilityType playerType() const;

  /// The line begins at the badge `teamAbilityID`, and lights up when the user owns it; it leads to `endTeamAbilityID`.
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
