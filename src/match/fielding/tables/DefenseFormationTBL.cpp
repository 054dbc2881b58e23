/*
 * Reads the formations and looks them up by stadium and group, with a fallback so that a known
 * stadium still yields a formation.
 */
#include "match/fielding/tables/DefenseFormationTBL.h"

TABLE(DefenseFormationTBL)

std::vector<const FormationData*> DefenseFormationTBL::GetDataList_ByStadium(int stadiumID) {
  return FindRows(&FormationData::stadium_ID, stadiumID);
}

const FormationData* DefenseFormationTBL::GetFormationData_ByGroupID(int stadiumID, int GroupID) {
  auto isWanted = [&](const FormationData& row) { return row.stadium_ID == stadiumID && row.group_ID == GroupID; };
  if (const FormationData* wanted = FindRow(isWanted)) return wanted;
  auto formations = GetDataList_ByStadium(stadiumID);
  // Index 1 is the second formation. A stadium with a single one gives that, and an empty list
  // gives null.
  return AtOrEmpty(formations, formations.size() > 1 ? 1 : 0);
}

FormationData DefenseFormationTBL::ReadRow(const Row& row) {
  // Two neighbouring cells are x and z; the height is 0.
  auto spot = [&](int cell) { return Vec3(row.Float(cell), 0, row.Float(cell + 1)); };
  FormationData data{.uID = row.Int(0),
                     .stadium_ID = row.Int(1),
                     .group_ID = row.Int(2),
                     .formNameID = row.Int(3),
                     .mapIcon = row.Text(4),
                     .orderNo = row.Int(23),
                     .runner1B = row.Int(24) == 1,
                     .runner3B = row.Int(27) == 1,
                     .positionFB = spot(25),
                     .positionTB = spot(28)};
  // The nine spots fill cells 5 to 22: the last, with i = 8, reads 21 and 22, just before
  // `orderNo` in 23.
  for (int i = 0; i < Count(data.position); ++i) data.position[i] = spot(5 + 2 * i);
  return data;
}
