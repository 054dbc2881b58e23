#pragma once

#include "user/items/ItemData.h"

/// A stack that the user owns, and how many of it they want to use.
struct ItemDatas {
  Ptr<ItemData> itemData;
  int itemCount = 0;
};
