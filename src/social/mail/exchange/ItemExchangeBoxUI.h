#pragma once

#include "economy/items/exchange/ItemExchangeManager.h"
#include "social/mail/exchange/ExchangePairUI.h"
#include "ui/boxes/PopupUI.h"

class Button;
class CountUI;

/// Asks how many times to make an exchange. It starts with the highest possible number.
class ItemExchangeBoxUI : public PopupUI {
 public:
  using OnExchange = Callback<const ItemExchangeData&, int>;
  static void Open(const ItemExchangeData& data, OnExchange onExchange);

  void Describe(Fields& f) override;

 private:
  void Apply(const ItemExchangeData& data);
  /// Chooses how many times to make the exchange, but no more often than the user can. 0 means that they have not typed
  /// a number.
  void SetExchangeItemCount(int value);
  void OnClickMax() { SetExchangeItemCount(most); }
  void OnClickMin() { SetExchangeItemCount(1); }
  void OnClickExchange();

  ExchangePairUI pair;
  Ref<Button> button_Max, button_Min, button_Exchange;
  Ref<Label> label_ExchangeRate, label_OwnItemCount, label_ExchangeCost;
  Ref<CountUI> input_ExchangeItemCount;
  OnExchange onExchangeAction;
  ItemExchangeData itemExchangeData;
  int most = 0, selectItemExchangeCount = 0;
};
