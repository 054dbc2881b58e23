/*
 * Adds a gauge, price, caption and bonus rate to the common card cell. ApplyPlayer must come
 * before the setters, because it hides these additions and would undo what they had shown.
 */
#include "team/growth/widgets/GrowthCardItem.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/widgets/ExpGauge.h"
#include "engine/scene/FieldList.h"
#include "team/growth/enchant/EnchantRates.h"
#include "team/growth/enchant/EnchantTables.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GrowthCardItem)

void GrowthCardItem::Describe(Fields& f) {
  CardItem::Describe(f);
  FIELDS(gauge, go_Price, label_Price, label_Caption, go_AdditionalRate, label_AdditionalRateValue);
}

void GrowthCardItem::ApplyPlayer(const Ptr<PlayerBase>& player) {
  CardItem::ApplyPlayer(player);
  card->SetLockActive(player->isLock, player->IsAwakening());
  // A cell may have shown another card before, whose additions must not remain.
  UIUtil::SetActive(gauge, false);
  UIUtil::SetActive(label_Caption, false);
  UIUtil::SetActive(go_Price, false);
  UIUtil::SetActive(go_AdditionalRate, false);
}

void GrowthCardItem::SetExp(double percent, const Text& caption) {
  UIUtil::SetActive(gauge, true);
  gauge->SetPercent(percent, caption);
}

void GrowthCardItem::SetPrice(int64_t price) {
  UIUtil::SetActive(go_Price, true);
  UIUtil::SetLabel(label_Price, Manage::Utility::GetMoneyText(price));
}

void GrowthCardItem::SetCaption(const Text& caption) {
  UIUtil::SetActive(UIUtil::SetLabel(label_Caption, caption), true);
}

void GrowthCardItem::Set_AdditionalRate(bool isEqualPlayer) {
  UIUtil::SetActive(go_AdditionalRate, isEqualPlayer);
  // The label keeps its old text, which cannot be seen while its group is hidden.
  if (!isEqualPlayer) return;
  // The bonus depends on the enchant level of the card in this cell. Term converts the table's
  // figure to the unit that Percent expects, and the label shows it without decimals.
  int64_t rate = EnchantRates::Term(ManageEnchantEqualPlayerTBL::Get_AdditionalRate(playerEnchant));
  UIUtil::SetLabel(label_AdditionalRateValue, Format("+{0:0}%", EnchantRates::Percent(rate)));
}
