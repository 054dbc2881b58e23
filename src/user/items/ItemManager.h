#pragma once

#include "user/items/ItemData.h"
#include "user/items/ItemTypes.h"

/// The items that the user owns, as the server's answers report them.
class ItemManager : public Singleton<ItemManager> {
 public:
  /// Stands for all categories.
  static constexpr auto kAnyCategory = static_cast<ITEM_EFFECT_CATEGORY>(-1);

  void Initialize() { itemList.clear(); }

  /// If the user already has the stack, only its count grows.
  void AddItem(int uniqueID, int itemID, int stackCount, bool bEquip, int expireTime, int slotIndex);
  // These remove a stack whose count falls below 1.
  void ChangeItemCount(int uniqueID, int nCount);
  void UseItem(int uniqueID, int nCount);

  Ptr<ItemData> GetItemByUniqueID(int uniqueID) const;
  /// The first stack of that item. Other stacks of it don't count, because a request spends from a single one.
  Ptr<ItemData> GetItemByItemID(int itemID) const;
  /// The count and the unique id of the first stack of that item; 0 if there is none.
  int GetItemCount(int itemID) const;
  int GetUniqueID(int itemID) const;
  /// How many stacks the inventory lists: all but uniforms.
  int GetCountWithOutUniform() const;
  int GetItemCountByEffCategory(ITEM_EFFECT_CATEGORY category) const;
  /// The stack with the lowest item id in that category, or null.
  Ptr<ItemData> GetItemByEffCategory(ITEM_EFFECT_CATEGORY category) const;
  /// The stacks of that category, in the order of their item ids.
  std::vector<Ptr<ItemData>> GatherItemByEffCategory(ITEM_EFFECT_CATEGORY category) const;
  /// Despite its name, gives the stacks that the inventory lists, tab by tab. `fliter` is a set of `ITEM_FILTER_TYPE`:
  /// the tabs to include.
  std::vector<Ptr<ItemData>> GatherItem4MailboxEx(int fliter) const;

  /// The time that a timed item has left, in words. Sets `IsEnd` if it has run out.
  std::string GetRemainString(int uID, bool& IsEnd) const;

  /// The uniform that the roster wears; null if there is none, or if its time has run out.
  Ptr<ItemData> GetUniformItemByRosterNo(int rosterNo) const;
  /// The item id of that uniform; 0 if there is none.
  int GetUnifomItemIDByRosterNo(int rosterNo) const;
  /// `expireTime` is what the uniform has left, in seconds; its time starts when it is first worn.
  void OnEquipUniform(int rosterNo, int itemInvenID, int expireTime);
  /// With an id of 0, takes off whatever the roster wears.
  void UnEquipUniform(int rosterNo, int itemInvenID);

  std::vector<Ptr<ItemData>> itemList;
};
