#pragma once

#include "user/items/ItemUnit.h"

class CountUI;
class Label;
namespace Unit {
class ItemUnitUI;
}

/// One experience item, and how many of it to use. If the user asks for another count, this only reports it: the box
/// around this item decides on the count, and calls `SetSelectCount`.
class EnchantExpItem : public Component {
 public:
  void Describe(Fields& f) override;
  /// Shows the item with the count that the user owns.
  void Apply(const ItemUnit& owned);
  void SetSelectCount(int count);
  int itemUID() const { return owned_.itemID; }

  /// Called with the item's id and the count that the user asks for.
  Callback<int, int> changeUseCount;

 private:
  Ref<Unit::ItemUnitUI> itemUnitUI;
  Ref<Label> label_Name, label_Exp, label_HaveCount;
  Ref<CountUI> inputField;
  ItemUnit owned_;
};
