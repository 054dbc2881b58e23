#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The user's lineup beside a card of the market.
// Partial: only the entry that the market calls.
class AuctionLineupViewBoxUI {
 public:
  static void Open() { ShowNotOpenYet(); }
};
