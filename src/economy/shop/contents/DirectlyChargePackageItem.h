#pragma once

#include "user/items/ItemUnit.h"

namespace Unit {
class ItemUnitUI;
}

/// An item that a package contains, or that comes with it as a bonus.
class DirectlyChargePackageItem : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(bool isBonus, const ItemUnit& item);

 private:
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Object> go_Bonus;
};
