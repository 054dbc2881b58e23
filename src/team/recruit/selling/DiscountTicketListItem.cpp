/*
 * Fills one row of a coupon choice, either with a coupon or with the option to use none. Icon and
 * discount come from the market's coupon table and the name from the item table, both by item id;
 * the count is the coupon's own.
 */
#include "team/recruit/selling/DiscountTicketListItem.h"

#include "app/text/TextUtility.h"
#include "economy/market/MarketTables.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemData.h"
#include "user/items/ItemTBL.h"

COMPONENT(DiscountTicketListItem)

void DiscountTicketListItem::Describe(Fields& f) {
  FIELDS(go_ItemIconGroup, go_CancelGroup, sprite_ItemIcon, sprite_Chosen, label_ItemPercent, label_Name,
         label_ItemCount);
  METHOD(OnClick);
}

void DiscountTicketListItem::Apply(const Ptr<ItemData>& coupon, bool isChosen) {
  constexpr StringId kFeeDiscount{933182};
  UIUtil::SetActive(go_CancelGroup, !coupon);
  UIUtil::SetActive(go_ItemIconGroup, static_cast<bool>(coupon));
  UIUtil::SetActive(sprite_Chosen, isChosen);
  // The chosen mark is set before this return, since using no coupon can be the current choice
  // too.
  if (!coupon) return;
  // The item id needs an entry in both tables.
  const MarketCouponTBLData& terms = *MarketCouponTBL::GetData(coupon->nItemID);
  UIUtil::SetSprite(sprite_ItemIcon, terms.spriteName);
  UIUtil::SetLabel(label_ItemPercent, Manage::Utility::GetStringFormat(kFeeDiscount, terms.discountPercent));
  UIUtil::SetLabel(label_Name, ItemTBL::GetData(coupon->nItemID)->GetItemName());
  UIUtil::SetLabel(label_ItemCount, Format("x{0}", coupon->nStackCount));
}
