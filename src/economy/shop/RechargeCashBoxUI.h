#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The box in which diamonds are bought without leaving the screen.
// Partial: only the entry that other screens call.
class RechargeCashBoxUI {
 public:
  static void Open() { ShowNotOpenYet(); }
};
