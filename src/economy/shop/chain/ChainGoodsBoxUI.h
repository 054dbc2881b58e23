#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The packages that are bought one after another.
// Partial: only the entry that other screens call.
class ChainGoodsBoxUI {
 public:
  static void Open() { ShowNotOpenYet(); }
  /// Acts on a box that is open.
  static void Refresh() { SkipNotOpenYet(); }

  /// The user has asked not to see it again today.
  static inline bool isCheckTodayDisable = false;
};
