#pragma once

#include "economy/items/widgets/ItemUnitUI.h"

struct ItemExchangeData;

/// Shows the first item that an offer of the item exchange takes, beside the one that the user gets, and the other
/// costs below.
struct ExchangePairUI {
  void Describe(Fields& f);
  void Apply(const ItemExchangeData& offer) const;

  Ref<Unit::ItemUnitUI> uiSrcItem, uiDstItem;
  Ref<Label> label_SrcItemName, label_DstItemName, label_Further;
};
