#include "economy/shop/ShopOffers.h"

#include "economy/items/ItemTBL.h"

const ItemTBLData* ChargeOffer::itemData() const { return ItemTBL::GetData(itemID); }

const ItemTBLData* ChargeOffer::bonusItemData() const { return ItemTBL::GetData(bonusItemUID); }
