#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The box of an offer that the user has unlocked.
// Partial: only the entry that other screens call.
class ConditionalShopBoxUI {
 public:
  /// Presents the offers unasked.
  static void Open() { SkipNotOpenYet(); }
  /// Whether an open box took the purchase of this item.
  static bool CloseBox(int /*nItemUID*/) {
    SkipNotOpenYet();
    return false;
  }
};
