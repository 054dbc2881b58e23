/*
 * Reads the prices of a redraw and of a new grade and the choices for repeated tries, and finds
 * the redraw price for a card.
 */
#include "team/growth/potential/PotentialCostTables.h"

TABLE(ManagePotentialRefreshTBL)
TABLE(ManagePotentialGradeChangeTBL)
TABLE(ManagePotenTrainingOptionTBL)

PotentialRefreshData ManagePotentialRefreshTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Enum<PotentialGrade>(1), row.Int(2), row.Int(3)};
}

const PotentialRefreshData* ManagePotentialRefreshTBL::GetData(int cardKind, PotentialGrade grade) {
  constexpr int kSpecialKind = 28;
  // Turns the kind into the column's value: 28 gives 1, any other kind, such as 5, gives 0.
  int flag = cardKind == kSpecialKind;
  auto rows = FindRows([&](const auto& row) { return row.cardKind == flag && row.potentialGrade == grade; });
  if (rows.empty()) Log::Error("[PotentialRefreshData] Data is Null!!!");
  // Callers must expect null; RePotentialBoxUI then stays shut.
  return rows.empty() ? nullptr : rows.back();
}

PotentialGradeChangeData ManagePotentialGradeChangeTBL::ReadRow(const Row& row) { return {row.Int(0), row.Int(1)}; }

ManagePotenTrainingOptionData ManagePotenTrainingOptionTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3)};
}
