#pragma once

#include "social/mail/exchange/ExchangePairUI.h"
#include "ui/screens/UIBase.h"

class Button;
struct ItemExchangeData;

/// One offer in the list of the item exchange.
class ItemExchangeItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ItemExchangeData& offer);
  void OnClickExchangeBtn();

  Callback<const ItemExchangeData&, int> onExchangeAction;

 private:
  void SetExchangeCountInfo(const ItemExchangeData& offer);

  ExchangePairUI pair;
  Ref<Button> button_Exchange;
  Ref<Label> label_OwnItemCount, label_NeedItemCount, label_Limit;
  Ref<Object> go_EffExchangeBtn;
  int exchangeUID = 0;
};
