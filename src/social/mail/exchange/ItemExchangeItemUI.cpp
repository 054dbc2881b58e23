#include "social/mail/exchange/ItemExchangeItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/exchange/ItemExchangeManager.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "social/mail/exchange/ItemExchangeBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemManager.h"

TEMPLATE("MailBox/ItemExchangeItemUI", ItemExchangeItemUI)

void ItemExchangeItemUI::Describe(Fields& f) {
  FIELDS(pair, button_Exchange, label_OwnItemCount, label_NeedItemCount, label_Limit, go_EffExchangeBtn);
  METHOD(OnClickExchangeBtn);
}

void ItemExchangeItemUI::Apply(const ItemExchangeData& offer) {
  constexpr StringId kMade{981051};
  exchangeUID = offer.ExchangeUID;
  pair.Apply(offer);
  SetExchangeCountInfo(offer);
  bool isLimited = offer.ExchangeMax != 0;
  UIUtil::SetActive(label_Limit, isLimited);
  UIUtil::SetLabel(label_Limit, Manage::Utility::GetStringFormat(kMade, offer.CurrentCount, offer.ExchangeMax));
}

void ItemExchangeItemUI::SetExchangeCountInfo(const ItemExchangeData& offer) {
  const Color kEnough = Color::Bytes(53, 208, 127), kTooFew = Color::Bytes(230, 230, 230);
  int material = offer.MaterialUID[0], need = offer.MaterailCount[0];
  int own = ItemManager::Inst().GetItemCount(material);
  bool isEnable = material > 0 && own >= need;
  UIUtil::SetLabel(label_OwnItemCount, std::to_string(own), isEnable ? kEnough : kTooFew);
  UIUtil::SetLabel(label_NeedItemCount, Format("/ {0}", need));
  UIUtil::SetButtonEnable(button_Exchange, isEnable);
  UIUtil::SetActive(go_EffExchangeBtn, isEnable);
}

void ItemExchangeItemUI::OnClickExchangeBtn() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  const ItemExchangeData* offer = ItemExchangeManager::Inst().datalist.Find(exchangeUID);
  if (!offer) return;
  if (offer->MostPossible() == 0) return MessageUI::ActiveBriefly(offer->WhyNot());
  ItemExchangeBoxUI::Open(*offer, onExchangeAction);
}
