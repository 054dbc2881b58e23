#pragma once

#include "ui/boxes/NotOpenYet.h"

struct ADBingoData;

/// The board on which the user completes slots by watching adverts.
// Partial: only the entry that other screens call.
class BingoPopupUI {
 public:
  static void Open(const ADBingoData& /*data*/) { ShowNotOpenYet(); }
  /// Acts on a board that is open.
  static void Refresh() { SkipNotOpenYet(); }
};
