/*
 * Reads the streak table and finds a row by its priority among the batters' or the pitchers' rows.
 */
#include "cards/records/SeasonStreakRecordTBL.h"

TABLE(SeasonStreakRecordTBL)

const SeasonStreakRecordData* SeasonStreakRecordTBL::GetData(int priority, bool isPitcher) {
  // The table counts priorities from 1, the caller from 0.
  return FindIf(Rows(), [&](const auto& row) { return row.priority == priority + 1 && row.isPitcher == isPitcher; });
}

SeasonStreakRecordData SeasonStreakRecordTBL::ReadRow(const Row& row) {
  constexpr int kPitcher = 2;
  // Types count from 1 in the table but from 0 in the enum.
  return {row.Int(0) == kPitcher, StreakRecord::Type(row.Int(1) - 1), row.Int(2), row.Int(3)};
}
