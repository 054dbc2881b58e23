#include "user/items/ItemManager.h"

#include "app/frame/AccountManagers.h"
#include "app/helpers/Lists.h"
#include "app/text/TextUtility.h"
#include "user/items/ItemTBL.h"

ACCOUNT(ItemManager)

static int TabOf(ITEM_FILTER filter) {
  switch (filter) {
    case ITEM_FILTER::Package:
      return ToInt(ITEM_FILTER_TYPE::Package);
    case ITEM_FILTER::RandomPack:
      return ToInt(ITEM_FILTER_TYPE::RandomPack);
    case ITEM_FILTER::Item:
      return ToInt(ITEM_FILTER_TYPE::Item);
    case ITEM_FILTER::MoneyPack:
      return ToInt(ITEM_FILTER_TYPE::MoneyPack);
    default:
      return 0;
  }
}

void ItemManager::AddItem(int uniqueID, int itemID, int stackCount, bool bEquip, int expireTime, int slotIndex) {
  if (uniqueID == 0) return;
  if (Ptr<ItemData> owned = GetItemByUniqueID(uniqueID)) {
    owned->nStackCount += stackCount;
    return;
  }

  ItemData& item = *itemList.emplace_back(MakePtr<ItemData>());
  item.nUniqueID = uniqueID;
  item.nItemID = itemID;
  item.nStackCount = stackCount;
  item.isEquip = bEquip;
  item.nExpireTime = expireTime;
  item.nEquipSlot = slotIndex;
  item.nExpireTimer.Active(expireTime);
  if (const ItemTBLData* row = ItemTBL::GetData(itemID)) {
    item.nItemFilter = row->itemFilter;
    item.nItemEffCategory = row->itemEffectCategory;
    item.nItemEffValue = row->itemEffectValue;
    item.nItemProperty = row->itemProperty;
    item.nInvenSortFilter = TabOf(row->filter());
  }
}

void ItemManager::ChangeItemCount(int uniqueID, int nCount) {
  Ptr<ItemData> item = GetItemByUniqueID(uniqueID);
  if (!item) return;
  item->nStackCount = nCount;
  if (nCount < 1) std::erase(itemList, item);
}

void ItemManager::UseItem(int uniqueID, int nCount) {
  if (Ptr<ItemData> item = GetItemByUniqueID(uniqueID)) ChangeItemCount(uniqueID, item->nStackCount - nCount);
}

Ptr<ItemData> ItemManager::GetItemByUniqueID(int uniqueID) const {
  return FirstOrEmpty(itemList, [&](const auto& item) { return item->nUniqueID == uniqueID; });
}

Ptr<ItemData> ItemManager::GetItemByItemID(int itemID) const {
  return FirstOrEmpty(itemList, [&](const auto& item) { return item->nItemID == itemID; });
}

int ItemManager::GetItemCount(int itemID) const {
  Ptr<ItemData> stack = GetItemByItemID(itemID);
  return stack ? stack->nStackCount : 0;
}

int ItemManager::GetUniqueID(int itemID) const {
  Ptr<ItemData> stack = GetItemByItemID(itemID);
  return stack ? stack->nUniqueID : 0;
}

int ItemManager::GetCountWithOutUniform() const {
  return std::ranges::count_if(itemList, [](const Ptr<ItemData>& item) {
    return item->nItemEffCategory != ToInt(ITEM_EFFECT_CATEGORY::Uniform);
  });
}

int ItemManager::GetItemCountByEffCategory(ITEM_EFFECT_CATEGORY category) const {
  int count = 0;
  for (const auto& item : itemList) {
    if (item->nItemEffCategory == ToInt(category)) count += item->nStackCount;
  }
  return count;
}

Ptr<ItemData> ItemManager::GetItemByEffCategory(ITEM_EFFECT_CATEGORY category) const {
  return AtOrEmpty(GatherItemByEffCategory(category), 0);
}

std::vector<Ptr<ItemData>> ItemManager::GatherItemByEffCategory(ITEM_EFFECT_CATEGORY category) const {
  std::vector<Ptr<ItemData>> items = itemList;
  if (category != kAnyCategory)
    std::erase_if(items, [&](const auto& item) { return item->nItemEffCategory != ToInt(category); });
  Sort(items, [](const auto& a, const auto& b) { return Compare(a->nItemID, b->nItemID); });
  return items;
}

std::vector<Ptr<ItemData>> ItemManager::GatherItem4MailboxEx(int fliter) const {
  std::vector<Ptr<ItemData>> items = itemList;
  std::erase_if(items, [&](const Ptr<ItemData>& item) {
    return item->nItemEffCategory == ToInt(ITEM_EFFECT_CATEGORY::Uniform) || (item->nInvenSortFilter & ~fliter) != 0;
  });
  std::ranges::stable_sort(items, {}, [](const Ptr<ItemData>& item) { return item->nInvenSortFilter; });
  return items;
}

std::string ItemManager::GetRemainString(int uID, bool& IsEnd) const {
  constexpr int kTimed = 2;
  constexpr StringId kDays{929006}, kHours{929007}, kMinutes{929008};
  Ptr<ItemData> item = GetItemByUniqueID(uID);
  IsEnd = item && item->isExpire();
  if (!item || item->nItemProperty != kTimed) return {};
  TimeSpan left = item->nExpireTimer.remainTime();
  if (left.totalMinutes() < 1) return Manage::Utility::GetStringFormat(kMinutes, 0);
  return Manage::Utility::GetRemainTimeText(left, {kDays, kHours, kMinutes, kMinutes});
}

static bool IsUniformOf(const ItemData& item, int rosterNo) {
  return item.nItemEffCategory == ToInt(ITEM_EFFECT_CATEGORY::Uniform) && item.xEquipSlot().IsActive(rosterNo);
}

Ptr<ItemData> ItemManager::GetUniformItemByRosterNo(int rosterNo) const {
  return FirstOrEmpty(itemList, [&](const auto& item) { return IsUniformOf(*item, rosterNo) && !item->isExpire(); });
}

int ItemManager::GetUnifomItemIDByRosterNo(int rosterNo) const {
  Ptr<ItemData> uniform = GetUniformItemByRosterNo(rosterNo);
  return uniform ? uniform->nItemID : 0;
}

void ItemManager::OnEquipUniform(int rosterNo, int itemInvenID, int expireTime) {
  Ptr<ItemData> uniform = GetItemByUniqueID(itemInvenID);
  if (!uniform) return Log::Warning("[OnEquipUniform ERROR] ID  :{0}", itemInvenID);
  uniform->nEquipSlot = Bit32Flag::Attach(uniform->nEquipSlot, rosterNo);
  uniform->isEquip = true;
  uniform->nStackCount = 0;
  uniform->nExpireTime = expireTime;
  uniform->nExpireTimer.Active(expireTime);
}

void ItemManager::UnEquipUniform(int rosterNo, int itemInvenID) {
  // This also finds uniforms whose time has run out, which `GetUniformItemByRosterNo` ignores.
  Ptr<ItemData> uniform = FirstOrEmpty(itemList, [&](const auto& item) {
    return itemInvenID > 0 ? item->nUniqueID == itemInvenID : IsUniformOf(*item, rosterNo);
  });
  if (!uniform) return;
  uniform->nEquipSlot = Bit32Flag::Detach(uniform->nEquipSlot, rosterNo);
  uniform->isEquip = uniform->nEquipSlot != 0;
  uniform->nStackCount = 0;
}
