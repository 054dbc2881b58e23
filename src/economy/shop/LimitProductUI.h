#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The products of a big sale.
// Partial: only the entry that other screens call.
class LimitProductUI {
 public:
  static void Open() { ShowNotOpenYet(); }
};
