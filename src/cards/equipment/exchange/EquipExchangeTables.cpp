#include "cards/equipment/exchange/EquipExchangeTables.h"

TABLE(EquipExchangeListTBL)
TABLE(EquipExchangePointTBL)

const EquipExchangeTBLData* EquipExchangeListTBL::GetData(EquipExchangeType kind, int index) {
  return FindRow([&](const EquipExchangeTBLData& row) { return row.slotKind == kind && row.slotNo == index; });
}

EquipExchangeTBLData EquipExchangeListTBL::ReadRow(const Row& row) {
  return {.slotKind = row.Enum<EquipExchangeType>(0),
          .slotNo = row.Int(1),
          .rewardItemUID = row.Int(2),
          .rewardItemCount = row.Int(3),
          .exchangeNeedPoint = row.Int(4)};
}

int EquipExchangePointTBL::PointsOf(int grade) {
  const EquipExchangePointData* row = GetData(grade);
  return row ? row->point : 0;
}

EquipExchangePointData EquipExchangePointTBL::ReadRow(const Row& row) {
  return {.equipKind = row.Int(0), .point = row.Int(1)};
}
