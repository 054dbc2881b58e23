#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The packages that are bought one after another.
// Partial: only the entry that other screens call.
class ChainGoodsBoxUI {
 public:
  static void Open() { ShowNotOpenYet(); }

  /// The user has asked not to see it again today.
  static inline bool isCheckTodayDisable = false;
};
