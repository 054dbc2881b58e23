/*
 * Finds the gold for a turn by the pair of grade and turn number, which may occur only once in the
 * table. `GetData` reports a missing pair, while `ReadRow` uses the silent `Find`, since a missing
 * pair is the normal case during loading.
 */
#include "modes/turnversus/tables/TurnVersusInningResultItemTBL.h"

TABLE(TurnVersusInningResultItemTBL)

const TurnVersusInningResultItem* TurnVersusInningResultItemTBL::Find(int grade, int gameInning) {
  return FindRow([&](const auto& row) { return row.grade == grade && row.GameInning == gameInning; });
}

const TurnVersusInningResultItem* TurnVersusInningResultItemTBL::GetData(int grade, int gameInning) {
  const TurnVersusInningResultItem* found = Find(grade, gameInning);
  if (!found)
    Log::Error("[TBL] {0} : TurnVersusInningResultItemTBL Key({1}, {2}) is not exists!", Inst().name(), grade,
               gameInning);
  return found;
}

TurnVersusInningResultItem TurnVersusInningResultItemTBL::ReadRow(const Row& row) {
  // Has to come before the row is returned, or the search could find the row itself.
  if (Find(row.Int(0), row.Int(1))) throw GameError("repeated key");
  return {row.Int(0), row.Int(1), row.Int(2)};
}
