#pragma once

#include "economy/equipment/exchange/EquipExchangeTables.h"

/// One slot of the equipment exchange with the user's points in it, which a progress bar follows in a few steps.
class EquipExchangeData {
 public:
  /// The event's slot has no row in the table: it needs `maxPoint` for one `evItemUID`.
  EquipExchangeData(EquipExchangeType kind, int index, int userPoint, int maxPoint, int evItemUID);

  EquipExchangeType exchangeKind() const { return tblData.slotKind; }
  int exchangeIndex() const { return tblData.slotNo; }
  int rewardItemID() const { return tblData.rewardItemUID; }
  int rewardItemCount() const { return tblData.rewardItemCount; }
  int needPoint() const { return tblData.exchangeNeedPoint; }
  int currPoint() const { return userPoint; }
  bool isEvent() const { return exchangeKind() == EquipExchangeType::Exchange_Event; }
  /// Whether the reward can be claimed.
  bool IsEnableExchange() const { return needPoint() > 0 && userPoint >= needPoint(); }

  void SetPoint(int point);
  /// The next step of the bar, once in each frame while `isExchange`.
  float GetProgressRate();

  int userPoint;
  EquipExchangeTBLData tblData;
  /// The bar is on its way to `userPoint`.
  bool isExchange = false;

 private:
  float slidePoint = 0, sliderVelocity = 0;
};
