/*
 * Works out the cost and the progress of crafting a card. Trophy entries that need nothing are
 * left out on a copy, since the recipe's own list must keep its indices.
 */
#include "crafting/legend/LegendTypes.h"

#include "team/recipes/Production.h"
#include "user/items/ItemManager.h"

namespace Legend {
namespace {

std::vector<TrophyMaterial> Asked(std::vector<TrophyMaterial> trophies) {
  std::erase_if(trophies, [](const TrophyMaterial& trophy) { return trophy.value <= 0; });
  return trophies;
}

}  // namespace

int CardInfo::GetCashCount() const {
  return cardState == CardState::Manufacture ? Production::CashToFinish(timer.remainTime()) : 0;
}

Ptr<ItemData> MaterialInfo::itemData() const { return ItemManager::Inst().GetItemByItemID(itemID); }
int MaterialInfo::itemUID() const { return ItemManager::Inst().GetUniqueID(itemID); }
int MaterialInfo::itemStackCount() const { return ItemManager::Inst().GetItemCount(itemID); }

int MaterialInfo::GetTotalMaterialCount() const {
  // Two trophy entries with values 2 and 0, three counted slots and the contract make 1 + 3 + 1 =
  // 5.
  return Count(Asked(lstTrophy)) + Production::CountSlots(lstPlayer) + 1;
}

int MaterialInfo::GetRegisterCount() const {
  // The contract counts as one, whatever `itemValue` is, once the user has at least that many.
  return Production::CountHeld(Asked(lstTrophy)) + Production::CountFilled(lstPlayer) + (itemStackCount() >= itemValue);
}

}  // namespace Legend
