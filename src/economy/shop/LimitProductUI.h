#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The products of a big sale.
class LimitProductUI {
 public:
  static void Open() { ShowNotOpenYet(); }
};
