#pragma once

#include "economy/items/ItemData.h"
#include "economy/items/ItemTypes.h"

/// The items that the user owns, as the server's answers report them.
class ItemManager : public Singleton<ItemManager> {
 public:
  /// Stands for every category.
  static constexpr auto kAnyCategory = static_cast<ITEM_EFFECT_CATEGORY>(-1);

  void Initialize() { itemList.clear(); }

  /// Of a stack that is there already only the count grows.
  void AddItem(int uniqueID, int itemID, int stackCount, bool bEquip, int expireTime, int slotIndex);
  // A stack that falls below 1 is removed.
  void ChangeItemCount(int uniqueID, int nCount);
  void UseItem(int uniqueID, int nCount);

  Ptr<ItemData> GetItemByUniqueID(int uniqueID) const;
  /// The first stack of that item: requests pay from one.
  Ptr<ItemData> GetItemByItemID(int itemID) const;
  /// What is left on that stack, and its unique id; 0 without one.
  int GetItemCount(int itemID) const;
  int GetUniqueID(int itemID) const;
  /// The stacks that the inventory lists.
  int GetCountWithOutUniform() const;
  int GetItemCountByEffCategory(ITEM_EFFECT_CATEGORY category) const;
  /// The first that `GatherItemByEffCategory` gives, or null.
  Ptr<ItemData> GetItemByEffCategory(ITEM_EFFECT_CATEGORY category) const;
  /// In the order of their item ids.
  std::vector<Ptr<ItemData>> GatherItemByEffCategory(ITEM_EFFECT_CATEGORY category) const;
  /// What the inventory lists on these tabs, a set of `ITEM_FILTER_TYPE`, tab by tab.
  std::vector<Ptr<ItemData>> GatherItem4MailboxEx(int fliter) const;

  /// A timed item's time in words. `IsEnd` tells that it has run out.
  std::string GetRemainString(int uID, bool& IsEnd) const;

  /// Passes over one whose time has run out.
  Ptr<ItemData> GetUniformItemByRosterNo(int rosterNo) const;
  /// 0 when the roster wears none.
  int GetUnifomItemIDByRosterNo(int rosterNo) const;
  /// Its time runs from the first wearing on.
  void OnEquipUniform(int rosterNo, int itemInvenID, int expireTime);
  /// Whatever the roster wears, for an id of 0.
  void UnEquipUniform(int rosterNo, int itemInvenID);

  std::vector<Ptr<ItemData>> itemList;
};
