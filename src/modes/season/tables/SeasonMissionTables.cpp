/*
 * Turns the lines of three mission tables into structs and serves them by key. Each ReadRow picks
 * its cells by fixed position, so a shifted column in the file silently lands in the wrong field.
 * Each GetData hands what it found to OrLogMissing, along with the key to log.
 */
#include "modes/season/tables/SeasonMissionTables.h"

#include "app/tables/MissingRow.h"

TABLE(SeasonMissionTBL)
TABLE(SeasonGameMissionTBL)
TABLE(SeasonGameMissionComboRewardTBL)

SeasonMissionData SeasonMissionTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4), row.Int(5), {row.Int(6), row.Int(7)}, row.Int(8)};
}

const SeasonMissionData* SeasonMissionTBL::GetData(int uID) {
  return OrLogMissing<SeasonMissionTBL>(Find(uID), "mission({0})", uID);
}

SeasonGameMissionData::Level SeasonGameMissionData::GetLevel(int level) const {
  // Returns a copy, so callers need no null check; they can tell a miss by its zero goals.
  const Level* found = FindIf(levels, [&](const Level& each) { return each.level == level; });
  return found ? *found : Level{};
}

SeasonGameMissionData SeasonGameMissionTBL::ReadRow(const Row& row) {
  // One level takes four neighbouring cells: level(8) reads cells 8 to 11.
  auto level = [&](int cell) {
    return SeasonGameMissionData::Level{row.Int(cell), row.Int(cell + 1), row.Int(cell + 2), row.Int(cell + 3)};
  };
  // Cell 3 is skipped; the levels fill cells 4 to 15.
  return {row.Int(0), row.Byte(1), row.Int(2), {level(4), level(8), level(12)}, row.Int(16)};
}

const SeasonGameMissionData* SeasonGameMissionTBL::GetData(int uID) {
  return OrLogMissing<SeasonGameMissionTBL>(Find(uID), "mission({0})", uID);
}

SeasonGameMissionComboRewardData SeasonGameMissionComboRewardTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), {row.Int(2), row.Int(3)}};
}

const SeasonGameMissionComboRewardData* SeasonGameMissionComboRewardTBL::GetData(int level, int combo) {
  // Level 2 with combo 3 is found under 3 + 2 * 10000 = 20003.
  return OrLogMissing<SeasonGameMissionComboRewardTBL>(Find(SeasonGameMissionComboRewardData::MakeCode(level, combo)),
                                                       "reward({0},{1})", level, combo);
}
