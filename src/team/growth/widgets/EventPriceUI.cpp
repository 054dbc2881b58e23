/*
 * Shows a price with the icon of what it is paid in, and the discount if there is one. Apply
 * settles on one item ID and uses it both for the icon and for the check of what the user owns, so
 * the two agree.
 */
#include "team/growth/widgets/EventPriceUI.h"

#include "app/text/TextUtility.h"
#include "cards/growth/UpgradeUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/events/EventDiscount.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

COMPONENT(EventPriceUI)

void EventPriceUI::Describe(Fields& f) {
  FIELDS(payment, sprite_CostIcon, texture_CostItemIcon, go_Origin, label_Cost, label_CostOrigin, evtDC);
}

void EventPriceUI::Apply(int64_t origin, int64_t cost, int evtRate, StringId badgeText) {
  const ItemTBLData* money = Manage::Utility::GetItemDataByCategory(payment);
  // An item from SetItem wins over the layout's kind of money; the ID stays 0 if neither gives
  // one.
  int itemID = itemID_ == 0 && money ? money->uID : itemID_;
  ShowIcon(itemID);
  // Compared with the reduced price: with 900 owned, a cost of 800 is affordable even if the usual
  // price is 1000.
  bool isAffordable = TeamManage::Upgrade::Utility::OwnedAmount(itemID) >= cost;
  UIUtil::SetLabel(label_Cost, Manage::Utility::GetMoneyText(cost),
                   isAffordable ? CustomColor::Color_07 : CustomColor::Color_15);
  UIUtil::SetLabel(label_CostOrigin, Manage::Utility::GetMoneyText(origin));
  go_Origin->SetActive(evtRate > 0 && origin > 0);
  evtDC->SetActive(evtRate > 0);
  evtDC->SetString(evtRate, badgeText);
}

void EventPriceUI::ShowIcon(int itemID) {
  using enum ITEM_EFFECT_CATEGORY;
  static const std::map<ITEM_EFFECT_CATEGORY, std::string> kMoney{
      {GameMoney, "CASH_GOLD_001"}, {Cash, "CASH_GOLD_002"}, {Mileage, "CASH_GOLD_003"}};
  // Kinds of money have a sprite of their own, all other items a texture, so exactly one of the
  // two icons is shown.
  auto money = kMoney.find(Manage::Utility::GetItemCategoryByID(itemID));
  bool isMoney = money != kMoney.end();
  UIUtil::SetActive(sprite_CostIcon, isMoney);
  UIUtil::SetActive(texture_CostItemIcon, !isMoney);
  if (isMoney) {
    UIUtil::SetSprite(sprite_CostIcon, money->second);
  } else {
    UIUtil::SetTexture(texture_CostItemIcon, Manage::Utility::GetItemIcon(itemID));
  }
}
