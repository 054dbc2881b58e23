#pragma once

#include "ui/screens/UIBase.h"

struct ItemData;

namespace Unit {
class ItemUnitUI;
}

/// One stack in the inventory.
class InventoryListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(Ptr<ItemData> newData, Callback<const Ptr<ItemData>&> action);
  void CheckSelect(const Ptr<ItemData>& selected);
  void OnClick();

 private:
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Object> select;
  Callback<const Ptr<ItemData>&> ClickAciton;
  Ptr<ItemData> data;
};
