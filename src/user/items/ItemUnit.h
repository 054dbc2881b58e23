#pragma once

struct ItemTBLData;

/// An amount of one item: a reward, a cost, the contents of a pack.
struct ItemUnit {
  bool isValid() const { return itemID >= 1 && itemCount > 0; }
  bool operator==(const ItemUnit&) const = default;

  int itemID = 0;
  int64_t itemCount = 0;
};

/// An amount of one item, together with the item's row in `ItemTBL`.
struct ItemUnitEx {
  ItemUnitEx() = default;
  ItemUnitEx(int itemID, int64_t itemCount, int subValue = 0);

  bool isValid() const { return itemData && itemCount > 0; }
  ItemUnit itemUnit() const { return {itemID, itemCount}; }

  int itemID = 0;
  int64_t itemCount = 0;
  /// The player's id, for pieces of a player.
  int subValue = 0;
  Ptr<const ItemTBLData> itemData;
};

/// Rewards in the order in which they were given; the same item can be in it twice.
struct ItemUnitsEx {
  void Add(ItemUnitEx item) { items.push_back(std::move(item)); }
  int count() const { return Count(items); }
  bool isValid() const { return !items.empty(); }

  std::vector<ItemUnitEx> items;
};
