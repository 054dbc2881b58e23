/*
 * Builds a skill from cells 0 to 16.
 */
#include "cards/tables/SkillListTBL.h"

TABLE(SkillListTBL)

SkillData SkillListTBL::ReadRow(const Row& row) {
  // A bonus is a stat type and, in the next cell, its amount; the three start at cells 9, 11 and
  // 13.
  auto bonus = [&](int cell) { return AddStatData{row.Enum<AddStatType>(cell), row.Int(cell + 1)}; };
  return {row.Int(0),  row.Int(1),  row.Int(2), row.Int(3), row.Enum<SkillTermsType>(4),
          row.Int(5),  row.Int(6),  row.Int(7), row.Int(8), {bonus(9), bonus(11), bonus(13)},
          row.Int(15), row.Text(16)};
}
