#pragma once

#include "economy/items/exchange/ExchangePairUI.h"
#include "economy/items/exchange/ItemExchangeManager.h"
#include "ui/boxes/PopupUI.h"

class Button;
class TextInput;

/// Asks how often an offer shall be exchanged. It begins with as often as possible.
class ItemExchangeBoxUI : public PopupUI {
 public:
  using OnExchange = Callback<const ItemExchangeData&, int>;
  static void Open(const ItemExchangeData& data, OnExchange onExchange);

  void Describe(Fields& f) override;

 private:
  void Apply(const ItemExchangeData& data);
  /// A count that is not possible leaves the former one.
  void SetExchangeItemCount(int value);
  void OnClickMax() { SetExchangeItemCount(most); }
  void OnClickPlus() { SetExchangeItemCount(selectItemExchangeCount + 1); }
  void OnClickMinus() { SetExchangeItemCount(selectItemExchangeCount - 1); }
  void OnClickMin() { SetExchangeItemCount(1); }
  void OnSubmit();
  void OnClickExchange();

  ExchangePairUI pair;
  Ref<Button> button_Max, button_Plus, button_Minus, button_Min, button_Exchange;
  Ref<Label> label_ExchangeRate, label_OwnItemCount, label_ExchangeCost;
  Ref<TextInput> input_ExchangeItemCount;
  OnExchange onExchangeAction;
  ItemExchangeData itemExchangeData;
  int most = 0, selectItemExchangeCount = 0;
};
