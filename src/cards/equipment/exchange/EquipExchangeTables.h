#pragma once

#include "app/tables/Table.h"

GAME_ENUM(EquipExchangeType, int, Exchange_None, Exchange_Normal, Exchange_Event)

/// In the equipment exchange, the user gives up spare pieces for points, which fill a slot until its reward can be
/// claimed. This is a slot: the points that fill it, and its reward.
struct EquipExchangeTBLData {
  EquipExchangeType slotKind = EquipExchangeType::Exchange_None;
  int slotNo = 0, rewardItemUID = 0, rewardItemCount = 0, exchangeNeedPoint = 0;
};

class EquipExchangeListTBL : public ListTable<EquipExchangeListTBL, EquipExchangeTBLData> {
 public:
  static const EquipExchangeTBLData* GetData(EquipExchangeType kind, int index);

 private:
  EquipExchangeTBLData ReadRow(const Row& row) override;
};

struct EquipExchangePointData {
  /// `equipKind` is a grade.
  int equipKind, point;
};

/// The points that one piece of each grade gives.
class EquipExchangePointTBL : public ListTable<EquipExchangePointTBL, EquipExchangePointData> {
 public:
  static const EquipExchangePointData* GetData(int equipKind) {
    return FindRow(&EquipExchangePointData::equipKind, equipKind);
  }
  /// 0 for a grade without a row.
  static int PointsOf(int grade);

 private:
  EquipExchangePointData ReadRow(const Row& row) override;
};
