/*
 * Reads the ballparks from their table and finds them by id, or lists the ids of those in use.
 */
#include "league/tables/StadiumTBL.h"

#include "app/tables/MissingRow.h"

TABLE(StadiumTBL)

const StadiumData* StadiumTBL::GetData(int uID) { return OrLogMissing<StadiumTBL>(Find(uID), "stadium({0})", uID); }

// The ids come from the rows whose `isUsed` is set; `GetData` does not look at that flag and also
// returns the other stadiums.
std::vector<int> StadiumTBL::GetUsableStadiumIDs() {
  std::vector<int> ids;
  for (const StadiumData* data : FindRows(&StadiumData::isUsed, true)) ids.push_back(data->uID);
  return ids;
}

StadiumData StadiumTBL::ReadRow(const Row& row) {
  // Columns 4 to 7 are not read. The two flags are set by exactly 1, so any other number counts as
  // false.
  return {.uID = row.Int(0),
          .name = StringId{row.Int(1)},
          .regionName = row.Text(2),
          .resource = row.Text(3),
          .icon = row.Text(8),
          .penceL = row.Float(9),
          .penceC = row.Float(10),
          .penceR = row.Float(11),
          .length = row.Float(12),
          .home = row.Int(13),
          .szInitial = row.Text(14),
          .isUsed = row.Int(15) == 1,
          .isDome = row.Int(16) == 1,
          .HRFlashPath = row.Text(17),
          .HRFirePath = row.Text(18),
          .displayPath = row.Text(19),
          .timePath = row.Text(20),
          .lensFlareData = {row.Text(21), row.Text(22), row.Int(23)}};
}
