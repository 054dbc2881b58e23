#pragma once

#include "ui/boxes/NotOpenYet.h"

GAME_ENUM(DailyCheckBoxTapType, int, DailyCheck)

/// The attendance boards.
// Partial: only the entry that other screens call.
class DailyCheckBox {
 public:
  static void Open(DailyCheckBoxTapType /*tab*/) { ShowNotOpenYet(); }
  static void Close() { SkipNotOpenYet(); }
  /// Marks that day on the board that is open.
  static void Adjust_CheckElement(int /*day*/) { SkipNotOpenYet(); }
};
