/*
 * Sorts points into the classes of a mode, and works out the borders of a class's zones while its
 * row is read.
 */
#include "modes/versus/tables/VersusUserGroupPointTBL.h"

TABLE(VersusUserGroupPointTBL)

const VersusUserGroupPointData* VersusUserGroupPointTBL::GetData(Versus::eModeType mode, int point) {
  const VersusUserGroupPointData* found = nullptr;
  for (const VersusUserGroupPointData& grade : Rows()) {
    bool holds = grade.modeType == mode && point >= grade.pointMin && point <= grade.pointMax;
    // The higher id wins in whatever order the rows come: if class 3 covers 0 to 100 and class 4
    // covers 90 to 200, 95 points give class 4.
    if (holds && (!found || grade.classID > found->classID)) found = &grade;
  }
  if (!found) Log::Warning("[TBL] {0} : data({1},{2}) is not exists!", Inst().ToString(), mode, point);
  return found;
}

const VersusUserGroupPointData* VersusUserGroupPointTBL::GetDataByClassID(Versus::eModeType mode, int classID) {
  // Unlike `GetData`, this gives null without a warning.
  return FindRow([&](const auto& grade) { return grade.modeType == mode && grade.classID == classID; });
}

VersusUserGroupPointData VersusUserGroupPointTBL::ReadRow(const Row& row) {
  // The file holds the lengths of the zones, not their borders: a class from 100 to 200 with
  // lengths 20 and 30 gets 120 and 170.
  return {.modeType = Versus::eModeType(row.Int(0) - 1),
          .classID = row.Int(1),
          .classNameStringID = row.StringId(2),
          .pointMin = row.Int(3),
          .pointMax = row.Int(4),
          .DegradePoint = row.Int(3) + row.Int(5),
          .UpgradePoint = row.Int(4) - row.Int(6),
          .classIcon = row.Text(7),
          .classMark_S = row.Text(8),
          .isTopRank = row.Int(22) > 0,
          .topCutRank = row.Int(23)};
}
