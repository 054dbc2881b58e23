/*
 * Loads each level's year, schedule file and clubs, and drops the cached schedule along with its
 * own rows.
 */
#include "modes/season/tables/SeasonSpecTBL.h"

#include "app/tables/MissingRow.h"
#include "modes/season/tables/SeasonScheduleTBL.h"

TABLE(SeasonSpecTBL)

const SeasonSpecData* SeasonSpecTBL::GetData(int difficult) {
  return OrLogMissing<SeasonSpecTBL>(FindRow(&SeasonSpecData::difficult, difficult), "season({0})", difficult);
}

void SeasonSpecTBL::Destroy() {
  ListTable::Destroy();
  // Without this, GetSchedule would go on returning the old games for the same level after a
  // reload.
  SeasonScheduleTBL::Inst().Destroy();
}

bool SeasonSpecTBL::Load() {
  bool isRead = ListTable::Load();
  std::ranges::stable_sort(*lstData, std::greater{}, &SeasonSpecData::difficult);
  return isRead;
}

SeasonSpecData SeasonSpecTBL::ReadRow(const Row& row) {
  SeasonSpecData spec{row.Int(0), row.Int(1), row.Text(2)};
  for (int cell = 3; cell < 3 + SeasonSpecData::MaxTeam; ++cell) {
    // Blank, non-numeric and non-positive cells are left out, so teams may hold fewer than MaxTeam
    // ids.
    if (int teamID = TryParseInt(row.View(cell)).value_or(0); teamID > 0) spec.teams.push_back(teamID);
  }
  return spec;
}
