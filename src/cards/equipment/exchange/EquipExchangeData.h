#pragma once

#include "cards/equipment/exchange/EquipExchangeTables.h"

/// One slot of the equipment exchange, where the user gives up spare equipment for points: enough points in the slot
/// earn its reward. When the points change, the progress bar moves to the new value in a few steps.
class EquipExchangeData {
 public:
  /// An event can add a slot, which has no row in the table: `maxPoint` and `evItemUID` are its price and its reward.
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
  /// Moves the bar one step and gives its new value. Called once in each frame while `isExchange`.
  float GetProgressRate();

  int userPoint;
  EquipExchangeTBLData tblData;
  /// True while the bar is on its way to `userPoint`.
  bool isExchange = false;

 private:
  float slidePoint = 0, sliderVelocity = 0;
};
