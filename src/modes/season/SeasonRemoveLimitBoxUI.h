#pragma once

#include "ui/boxes/NotOpenYet.h"

/// Offers to end the wait for a new season with items; a yes raises `RefreshType::Season_Remove_Limit`.
// Partial: only the entry that other screens call.
class SeasonRemoveLimitBoxUI {
 public:
  static void Open() { ShowNotOpenYet(); }
};
