/*
 * Fills a button with a name, a money icon and the cost, and shows the event group only when the
 * usual price is higher.
 */
#include "economy/shop/tiles/TriggerBtnUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/Item/TriggerBtn", TriggerBtnUI)

using Manage::Utility::GetMoneyText;

void TriggerBtnUI::Describe(Fields& f) { FIELDS(goEvt, txtName, txtOriginMoney, txtCostMoney, spMoneyIcon); }

void TriggerBtnUI::Apply(MoneyType type, const Text& name, int64_t costMoney, int64_t originMoney) {
  // Indexed by MoneyType, so the order must match Gold, Diamond, Coin.
  constexpr std::array kIcons{"CASH_GOLD_001", "CASH_GOLD_002", "CASH_GOLD_004"};
  UIUtil::SetLabel(txtName, name);
  UIUtil::SetSprite(spMoneyIcon, At(kIcons, type));
  UIUtil::SetLabel(txtCostMoney, GetMoneyText(costMoney));
  UIUtil::SetLabel(txtOriginMoney, GetMoneyText(originMoney));
  // The default of 0 for `originMoney` therefore keeps the group hidden.
  UIUtil::SetActive(goEvt, originMoney > costMoney);
}

void TriggerBtnUI::SetCostText(const Text& cost) { UIUtil::SetLabel(txtCostMoney, cost); }
