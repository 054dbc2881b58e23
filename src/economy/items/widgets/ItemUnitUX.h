#pragma once

#include "ui/screens/UIResc.h"
#include "user/items/ItemUnit.h"

namespace Unit {

class ItemUnitUI;

/// A place on a screen that gets its item cell from a template.
struct ItemUnitUX {
  void Describe(Fields& f);
  /// Makes the cell; a second call does nothing.
  void Init(const UIResc& resc, bool active = true);
  /// With `check`, hides the place if the item isn't valid.
  void Apply(const ItemUnit& item, bool check, bool enableOption) const;

  Ref<Object> goItemRoot;
  Ref<ItemUnitUI> gcItemUnit;
};

}  // namespace Unit
