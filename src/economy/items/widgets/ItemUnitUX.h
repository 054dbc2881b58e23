#pragma once

#include "economy/items/ItemUnit.h"
#include "ui/screens/UIResc.h"

namespace Unit {

class ItemUnitUI;

/// A place on a screen that gets its item cell from a template.
struct ItemUnitUX {
  void Describe(Fields& f);
  /// Makes the cell, once.
  void Init(const UIResc& resc, bool active = true);
  /// With `check`, the place shows only for a valid item.
  void Apply(const ItemUnit& item, bool check, bool enableOption) const;

  Ref<Object> goItemRoot;
  Ref<ItemUnitUI> gcItemUnit;
};

}  // namespace Unit
