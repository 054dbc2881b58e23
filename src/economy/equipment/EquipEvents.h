#pragma once

#include "app/helpers/ExpireTimer.h"

/// The event in which materials give the equipment exchange more points.
struct EquipEventInfo {
  /// A negative number is no event.
  static EquipEventInfo Of(int evNumber, uint16_t evValue, int remainSecond);

  bool isEvent() const { return !expireTimer.isExpire(); }
  /// In percent of the usual points.
  int rate() const { return isEvent() ? eventAmount : 100; }

  int eventNumber = 0;
  uint16_t eventAmount = 0;
  ExpireTimer expireTimer;
};

/// The event that opens one more slot of the exchange.
struct EquipEventZoneInfo {
  /// A negative number is no event.
  static EquipEventZoneInfo Of(int evNumber, int evItemUID, uint16_t evNeedPoint, int evRemainTime);

  bool isEvent() const { return !expireTimer.isExpire(); }

  int eventNumber = 0;
  /// What the slot gives; 0 until the exchange has been asked for it.
  int eventItemUID = 0;
  uint16_t eventNeedPoint = 0;
  ExpireTimer expireTimer;
};
