#pragma once

#include "economy/items/widgets/ItemUnitUX.h"
#include "ui/screens/UIBase.h"

class Label;

/// One reward of the item message box.
class RewardItemBoxItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ItemUnit& item);

 private:
  Unit::ItemUnitUX uiItemUnit;
  Ref<Label> label_ItemName;
};
