/*
 * Reads the achievements of the games service.
 */
#include "social/missions/tables/MissionGoogleAchTBL.h"

TABLE(MissionGoogleAchTBL)

MissionGoogleAchData MissionGoogleAchTBL::ReadRow(const Row& row) {
  // Ids and counts alternate: cells 2 and 3 are the first pair.
  return {.id = row.Int(0),
          .name = row.Text(1),
          .code = {row.Text(2), row.Text(4), row.Text(6)},
          .count = row.Ints<3>(3, 2)};
}
