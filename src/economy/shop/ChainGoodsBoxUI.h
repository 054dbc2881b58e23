#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The packages that are bought one after another.
class ChainGoodsBoxUI {
 public:
  static void Open() { ShowNotOpenYet(); }

  /// The user has asked not to see it again today.
  static inline bool isCheckTodayDisable = false;
};
