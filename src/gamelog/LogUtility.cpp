/*
 * Recognises money by comparing an item's id with those of the items found for three effect
 * categories.
 */
#include "gamelog/LogUtility.h"

#include "cards/utility/ItemUtility.h"
#include "user/items/ItemTBL.h"

bool Log::LogUtility::IsMoney(int itemID) {
  using enum ITEM_EFFECT_CATEGORY;
  return std::ranges::any_of(std::array{GameMoney, Cash, Mileage}, [itemID](ITEM_EFFECT_CATEGORY money) {
    const ItemTBLData* item = Manage::Utility::GetItemDataByCategory(money);
    // A category without an item matches nothing.
    return item && item->uID == itemID;
  });
}
