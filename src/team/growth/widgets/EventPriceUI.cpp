#include "team/growth/widgets/EventPriceUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "social/events/EventDiscount.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EventPriceUI)

void EventPriceUI::Describe(Fields& f) {
  FIELDS(icon, sprite_CostIcon, texture_CostItemIcon, go_Origin, label_Cost, label_CostOrigin, evtDC);
}

void EventPriceUI::SetItem(int itemID) {
  using enum ITEM_EFFECT_CATEGORY;
  static const std::map<ITEM_EFFECT_CATEGORY, std::string> kMoney{
      {GameMoney, "CASH_GOLD_001"}, {Cash, "CASH_GOLD_002"}, {Mileage, "CASH_GOLD_003"}};
  auto money = kMoney.find(Manage::Utility::GetItemCategoryByID(itemID));
  bool isMoney = money != kMoney.end();
  UIUtil::SetActive(sprite_CostIcon, isMoney);
  UIUtil::SetActive(texture_CostItemIcon, !isMoney);
  if (isMoney) return SetIcon(money->second);
  UIUtil::SetTexture(texture_CostItemIcon, Manage::Utility::GetItemIcon(itemID));
}

void EventPriceUI::Apply(int64_t origin, int64_t cost, int evtRate, StringId badgeText) {
  UIUtil::SetSprite(sprite_CostIcon, icon);
  UIUtil::SetLabel(label_Cost, Manage::Utility::GetMoneyText(cost));
  UIUtil::SetLabel(label_CostOrigin, Manage::Utility::GetMoneyText(origin));
  go_Origin->SetActive(evtRate > 0 && origin > 0);
  evtDC->SetActive(evtRate > 0);
  evtDC->SetString(evtRate, badgeText);
}
