#include "social/mail/exchange/ItemExchangeUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/mail/exchange/ItemExchangeItemUI.h"
#include "ui/controls/ComboSelectBoxUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("MailBox/ItemExchangeUI", ItemExchangeUI)

void ItemExchangeUI::Describe(Fields& f) {
  FIELDS(uiComboBox, button_SelectType, label_Empty, scroll, rows);
  METHOD(OnClickComboBoxOpen);
}

void ItemExchangeUI::Init() {
  UIUtil::SetActive(label_Empty, false);
  rows->onFill = {this, &ItemExchangeUI::Fill};
  uiComboBox->onSelectCombo = {this, &ItemExchangeUI::OnFilterSelect};
  uiComboBox->OnClose();
}

void ItemExchangeUI::Apply(const std::vector<const ItemExchangeData*>& datalist) {
  if (Count(datalist) != Count(offers)) scroll->ResetPosition();
  offers.clear();
  for (const ItemExchangeData* offer : datalist) offers.push_back(offer->ExchangeUID);
  UIUtil::SetActive(label_Empty, offers.empty());
  rows->SetCount(Count(offers));
}

void ItemExchangeUI::Fill(Object& row, int /*place*/, int index) {
  auto item = row.Get<ItemExchangeItemUI>();
  if (const ItemExchangeData* offer = ItemExchangeManager::Inst().datalist.Find(At(offers, index))) item->Apply(*offer);
  item->onExchangeAction = onExchangeAction;
}

void ItemExchangeUI::SetSelectItemType(ItemExchangeFilterType type) {
  constexpr StringId kPackages{981053}, kItems{981054};
  currFilterIndex = type;
  UIUtil::SetButtonEnable(button_SelectType, true, type == ItemExchangeFilterType::Package ? kPackages : kItems);
}

void ItemExchangeUI::OnClickComboBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiComboBox->Apply(ToInt(currFilterIndex));
  uiComboBox->SetActive(true);
}

void ItemExchangeUI::OnFilterSelect(uint8_t index) {
  uiComboBox->OnClose();
  auto type = ItemExchangeFilterType(index);
  if (type == currFilterIndex) return;
  SetSelectItemType(type);
  onFilterAction(type);
}
