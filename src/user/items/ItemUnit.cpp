#include "user/items/ItemUnit.h"

#include "user/items/ItemTBL.h"

ItemUnitEx::ItemUnitEx(int itemID, int64_t itemCount, int subValue)
    : itemID(itemID), itemCount(itemCount), subValue(subValue), itemData(ItemTBL::Keep(ItemTBL::GetData(itemID))) {}
