#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The box of the cards on offer today.
// Partial: only the entry that other screens call.
class TodayPlayerBoxUI {
 public:
  /// Acts on a box that is open.
  static void RefreshPurchase(int /*playerID*/, uint8_t /*playStyle*/) { SkipNotOpenYet(); }
};
