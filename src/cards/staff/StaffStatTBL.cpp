/*
 * Reads rows of position, grade, play style and stats, and looks up the row that matches all three
 * keys.
 */
#include "cards/staff/StaffStatTBL.h"

TABLE(StaffStatTBL)

static StatValues ReadStats(const Row& row) {
  // Stats start at column 3. If `B_RContact` has index n, the stat before it reads column 3 + (n -
  // 1) and `B_RContact` reads 2 + n, the same cell; later stats stay one column lower.
  StatValues stats;
  // One cell has the value of both `B_LContact` and `B_RContact`.
  for (int stat = 0; stat < kStatCount; ++stat)
    stats[stat] = row.Int(stat < ToInt(PlayerAddStat::B_RContact) ? 3 + stat : 2 + stat);
  return stats;
}

StaffStatData StaffStatTBL::ReadRow(const Row& row) {
  return {.position = row.Enum<Staff::Position>(0),
          .grade = row.Byte(1),
          .style = row.Enum<PlayStyle>(2),
          .addStat = ReadStats(row)};
}

const StaffStatData* StaffStatTBL::GetData(Staff::Position position, uint8_t grade, PlayStyle style) {
  return FindRow([&](const auto& row) { return row.position == position && row.grade == grade && row.style == style; });
}
