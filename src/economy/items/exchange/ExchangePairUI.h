#pragma once

#include "economy/items/widgets/ItemUnitUI.h"

struct ItemExchangeData;

/// An offer's first material and what it becomes, side by side, and whatever else it takes.
struct ExchangePairUI {
  void Describe(Fields& f);
  void Apply(const ItemExchangeData& offer) const;

  Ref<Unit::ItemUnitUI> uiSrcItem, uiDstItem;
  Ref<Label> label_SrcItemName, label_DstItemName, label_Further;
};
