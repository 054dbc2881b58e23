#pragma once

#include "app/frame/NotOpenYet.h"
#include "economy/shop/GoodsTypes.h"

/// The shop, which opens over any scene.
class ShopPopUp {
 public:
  static void Open(GoodsCategory /*mainCategory*/, int /*subCategory*/ = 0) { ShowNotOpenYet(); }
};
