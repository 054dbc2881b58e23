/*
 * Reads the challenge team tables, matching columns to struct fields by position. The lineups come
 * from two source tables that end up in one list.
 */
#include "modes/challenge/tables/ChallengeTeamTables.h"

TABLE(ChallengeSettingDifficultTBL)
TABLE(ChallengeTeamLineupTBL)
TABLE(ChallengeUpStatTBL)
TABLE(ChallengeGameRewardMoneyTBL)

ChallengeSettingDifficultData ChallengeSettingDifficultTBL::ReadRow(const Row& row) {
  // Ints<5>(5) covers columns 5 to 9 and Ints<3>(13) covers 13 to 15, hence the jumps in the
  // numbers.
  return {row.Int(0),  row.Int(1),  row.Int(2),      row.Int(3),       row.Int(4),       row.Ints<5>(5), row.Int(10),
          row.Int(11), row.Int(12), row.Ints<3>(13), row.StringId(16), row.StringId(17), row.Byte(18),   row.Byte(19)};
}

bool ChallengeTeamLineupTBL::Load() {
  bool hasFirst = ListTable::Load();
  // ReadTable stands left of the &&, so the second table is read even if the first one failed.
  return ReadTable("TBL", "ChallengeTeamLineupNoneDHTBL", [this](const Row& row) { Add(ReadRow(row)); }) && hasFirst;
}

ChallengeUpStatData ChallengeUpStatTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Enum<PlayerPosition>(1), row.Ints<kStatCount>(2)};
}

ChallengeGameRewardMoneyData ChallengeGameRewardMoneyTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4)};
}
