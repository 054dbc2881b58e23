#include "economy/shop/tables/ChargeTodayTBL.h"

TABLE(ChargeTodayTBL)

const ChargeTodayData* ChargeTodayTBL::GetData(int uID) {
  const ChargeTodayData* row = Find(uID);
  if (!row) Log::Error("NOT Found Data :: ChargeTodayTBL ({0})", uID);
  return row;
}

ChargeTodayData ChargeTodayTBL::ReadRow(const Row& row) {
  return {.todayUID = row.Int(0), .nChargeID = row.Int(1), .reset_Cost_Kind = row.Int(2), .reser_Costs = row.Int(3)};
}
