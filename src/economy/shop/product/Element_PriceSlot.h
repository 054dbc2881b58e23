#pragma once

#include "ui/screens/UIBase.h"

class GoodsPriceUI;
class Label;
class Toggle;
struct GoodsData;

/// One of the amounts in which a product is sold, with its price and bonus.
class Element_PriceSlot : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows that slot, selected if it is the first; hides the widget if the product has no such slot.
  void Apply(const Ptr<GoodsData>& goods, int slotIdx);
  void OnClickSlot() { onClickSlot(slotIdx_); }

  Callback<int> onClickSlot;

 private:
  Ref<Toggle> toggle;
  Ref<Label> label_ItemCnt, label_Bonus, toolTip;
  Ref<GoodsPriceUI> priceUI;
  int slotIdx_ = 0;
};
