#pragma once

#include "app/helpers/BitFlag.h"
#include "app/helpers/ExpireTimer.h"

/// The tabs of the inventory, as a bit set.
GAME_ENUM(ITEM_FILTER_TYPE, int, Package = 1, RandomPack, Item = 4, MoneyPack = 8, Max)

/// One stack of items that the user owns; a worn uniform has a count of 0.
struct ItemData {
  NESTED_ENUM(EquipItemState, int, Equip, Keep, Unused)

  /// True for a timed item whose time has started and run out.
  bool isExpire() const { return nItemProperty == 2 && nExpireTime != 0 && nExpireTimer.isExpire(); }
  Bit32Flag xEquipSlot() const { return Bit32Flag(nEquipSlot); }

  int nUniqueID = 0, nItemID = 0, nStackCount = 0;
  // These come from the item table; 0 for an unknown item.
  int nItemFilter = 0, nItemEffCategory = 0, nItemEffValue = 0, nItemProperty = 0;
  /// The item's tab in the inventory, an `ITEM_FILTER_TYPE`; 0 for items that are on every tab.
  int nInvenSortFilter = 0;
  bool isEquip = false;
  /// The seconds that were left when the server sent the item; 0 while its time has not started.
  int nExpireTime = 0;
  /// One bit for each roster that wears this uniform.
  int nEquipSlot = 0;
  ExpireTimer nExpireTimer;
};
