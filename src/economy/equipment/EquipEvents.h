#pragma once

#include "app/helpers/ExpireTimer.h"

/// The bonus event of the equipment exchange.
struct EquipEventInfo {
  int eventNumber = 0;
  /// In percent of the points that materials usually give.
  uint16_t eventAmount = 0;
  ExpireTimer expireTimer;
};

/// The event of the exchange's special slot.
struct EquipEventZoneInfo {
  int eventNumber = 0;
  uint16_t eventNeedPoint = 0;
  ExpireTimer expireTimer;
};
