#pragma once

#include "ui/boxes/NotOpenYet.h"

struct GoodsData;

/// Sells card packs whose pool the buyer narrows.
// Partial: only the entry that the shop calls.
class ShopOptionProductBoxUI {
 public:
  static void Open(const Ptr<GoodsData>& /*goods*/) { ShowNotOpenYet(); }
};
