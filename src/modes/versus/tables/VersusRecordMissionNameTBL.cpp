/*
 * Finds a mission's texts by its type. An unknown type gives a default record, so the getters in
 * the header need no null check.
 */
#include "modes/versus/tables/VersusRecordMissionNameTBL.h"

TABLE(VersusRecordMissionNameTBL)

versusRecordMissionName VersusRecordMissionNameTBL::Of(int type) {
  const versusRecordMissionName* mission = FindRow(&versusRecordMissionName::type, type);
  return mission ? *mission : versusRecordMissionName{};
}

versusRecordMissionName VersusRecordMissionNameTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.StringId(1), row.StringId(2)};
}
