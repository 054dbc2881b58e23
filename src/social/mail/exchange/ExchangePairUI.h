#pragma once

#include "economy/items/widgets/ItemUnitUI.h"

struct ItemExchangeData;

/// Shows an offer of the item exchange: the first item that the user gives, beside it the item that they get, and below
/// them whatever else the exchange costs.
struct ExchangePairUI {
  void Describe(Fields& f);
  void Apply(const ItemExchangeData& offer) const;

  Ref<Unit::ItemUnitUI> uiSrcItem, uiDstItem;
  Ref<Label> label_SrcItemName, label_DstItemName, label_Further;
};
