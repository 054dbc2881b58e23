#pragma once

#include "economy/items/ItemData.h"

/// How many of one owned stack the user wants to use.
struct ItemDatas {
  Ptr<ItemData> itemData;
  int itemCount = 0;
};
