#include "social/mail/exchange/ItemExchangeBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/controls/CountUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"

TEMPLATE("MailBox/ItemExchangeBoxUI", ItemExchangeBoxUI)

void ItemExchangeBoxUI::Open(const ItemExchangeData& data, OnExchange onExchange) {
  auto box = MainUI::ActiveUI<ItemExchangeBoxUI>(UI::ItemExchangeBoxUI, "MailBox/ItemExchangeBoxUI");
  if (!box) return;
  box->onExchangeAction = std::move(onExchange);
  box->Apply(data);
}

void ItemExchangeBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(pair, button_Max, button_Min, button_Exchange, label_ExchangeRate, label_OwnItemCount, label_ExchangeCost,
         input_ExchangeItemCount);
  METHOD(OnClickMax);
  METHOD(OnClickMin);
  METHOD(OnClickExchange);
}

void ItemExchangeBoxUI::Apply(const ItemExchangeData& data) {
  itemExchangeData = data;
  pair.Apply(data);
  UIUtil::SetLabel(label_ExchangeRate, Format("{0}:1", data.MaterailCount[0]));
  UIUtil::SetLabel(label_OwnItemCount,
                   Manage::Utility::GetMoneyText(ItemManager::Inst().GetItemCount(data.MaterialUID[0])));
  most = data.MostPossible();
  input_ExchangeItemCount->onAsk = {this, &ItemExchangeBoxUI::SetExchangeItemCount};
  SetExchangeItemCount(most);
}

void ItemExchangeBoxUI::SetExchangeItemCount(int value) {
  if (value > most) CountUI::TellMost(most);
  selectItemExchangeCount = std::min(value, most);
  input_ExchangeItemCount->Show(selectItemExchangeCount, most, 1);
  UIUtil::SetLabel(label_ExchangeCost,
                   Manage::Utility::GetMoneyText(int64_t{itemExchangeData.Cost} * selectItemExchangeCount));
  UIUtil::SetButtonEnable(button_Max, selectItemExchangeCount != most);
  UIUtil::SetButtonEnable(button_Min, selectItemExchangeCount != 1);
  UIUtil::SetButtonEnable(button_Exchange, selectItemExchangeCount > 0);
}

void ItemExchangeBoxUI::OnClickExchange() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
  onExchangeAction(itemExchangeData, selectItemExchangeCount);
}
