#pragma once

#include "app/helpers/ExpireTimer.h"

/// An event during which spare equipment is worth more in the equipment exchange, where the user gives it up for points
/// towards a reward.
struct EquipEventInfo {
  /// Returns an event that isn't running if `evNumber` is negative.
  static EquipEventInfo Of(int evNumber, uint16_t evValue, int remainSecond);

  bool isEvent() const { return !expireTimer.isExpire(); }
  /// The points during the event, in percent of the usual ones.
  int rate() const { return isEvent() ? eventAmount : 100; }

  int eventNumber = 0;
  uint16_t eventAmount = 0;
  ExpireTimer expireTimer;
};

/// The event that adds a slot with a reward of its own to the exchange.
struct EquipEventZoneInfo {
  /// Returns an event that isn't running if `evNumber` is negative.
  static EquipEventZoneInfo Of(int evNumber, int evItemUID, uint16_t evNeedPoint, int evRemainTime);

  bool isEvent() const { return !expireTimer.isExpire(); }

  int eventNumber = 0;
  /// The reward of the slot; 0 until the server has sent the slots of the exchange.
  int eventItemUID = 0;
  uint16_t eventNeedPoint = 0;
  ExpireTimer expireTimer;
};
