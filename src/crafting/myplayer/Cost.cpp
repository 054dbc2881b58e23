/*
 * Turns a price, given as a type and an amount, into an icon with text, extras for a message box,
 * or a check of the user's money. Each function tests the type for 0 itself, so a new currency
 * needs a change in all of them.
 */
#include "crafting/myplayer/Cost.h"

#include "app/text/TextUtility.h"
#include "economy/MoneyUtility.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/UIUtil.h"

void ShowCost(const Ref<Sprite>& sprite, const Ref<Label>& label, int costType, int64_t costValue) {
  UIUtil::SetSprite(sprite, costType == 0 ? "CASH_GOLD_001" : "CASH_GOLD_002");
  UIUtil::SetLabel(label, Manage::Utility::GetMoneyText(costValue));
}

MessageBoxExtras CostInBox(int costType, int64_t costValue) {
  return costType == 0 ? MessageBoxExtras{.nGold = costValue} : MessageBoxExtras{.nCash = costValue};
}

bool IsValidByMoney(int costType, int64_t costValue) {
  return Manage::App::Utility::HasMoney(costType == 0 ? E_GAME_MONEY::eGM_POINT : E_GAME_MONEY::eGM_CASH, costValue);
}
