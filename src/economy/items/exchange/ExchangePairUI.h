#pragma once

#include "economy/items/widgets/ItemUnitUI.h"

struct ItemExchangeData;

/// Shows an offer's first material beside the item that the user gets, and the other costs below.
struct ExchangePairUI {
  void Describe(Fields& f);
  void Apply(const ItemExchangeData& offer) const;

  Ref<Unit::ItemUnitUI> uiSrcItem, uiDstItem;
  Ref<Label> label_SrcItemName, label_DstItemName, label_Further;
};
