/*
 * Looks up the price of a change; where rows share a number, the last one wins.
 */
#include "modes/versus/tables/VersusRecordMissionChargeTBL.h"

TABLE(VersusRecordMissionChargeTBL)

int VersusRecordMissionChargeTBL::GetDataCost(int changeCount) {
  auto rows = FindRows(&versusRecordMissionCharge::changeCount, changeCount);
  return rows.empty() ? 0 : rows.back()->cost;
}
