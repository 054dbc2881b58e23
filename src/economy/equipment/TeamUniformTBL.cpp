/*
 * Looks up uniforms by their id or by team type, and reads their rows. The two lookups differ on a
 * miss: GetData logs an error and gives null, while GetUniformID quietly gives -1.
 */
#include "economy/equipment/TeamUniformTBL.h"

TABLE(TeamUniformTBL)

const TeamUniformData* TeamUniformTBL::GetData(int nUniformUID) {
  const auto* uniform = Find(nUniformUID);
  if (!uniform) Log::Error("[TBL] {0} : uniform({1}) is not exists!", Inst().ToString(), nUniformUID);
  return uniform;
}

int TeamUniformTBL::GetUniformID(int teamType) {
  const auto* uniform = FindRow(&TeamUniformData::nTeamType, teamType);
  return uniform ? uniform->nTeamID : -1;
}

TeamUniformData TeamUniformTBL::ReadRow(const Row& row) {
  // Filled by position from cells 0 to 37 without a gap, so the order here must follow the order
  // of the struct's fields. Cells 27 and 34 are flags that are true for exactly 1.
  return {row.Int(0),  row.Text(1), row.Int(2),  row.Int(3),  row.Text(4), row.Int(5),   row.Int(6),
          row.Int(7),  row.Int(8),  row.Int(9),  row.Int(10), row.Int(11), row.Int(12),  row.Int(13),
          row.Int(14), row.Int(15), row.Int(16), row.Int(17), row.Int(18), row.Int(19),  row.Int(20),
          row.Int(21), row.Int(22), row.Int(23), row.Int(24), row.Int(25), row.Text(26), row.Int(27) == 1,
          row.Int(28), row.Int(29), row.Int(30), row.Int(31), row.Int(32), row.Int(33),  row.Int(34) == 1,
          row.Int(35), row.Int(36), row.Text(37)};
}
