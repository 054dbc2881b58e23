#pragma once

#include "ui/screens/UIBase.h"

class GoodsPriceUI;
class Label;
class Toggle;
struct GoodsData;

/// One of the amounts in which a product is sold, with its price and what comes on top.
class Element_PriceSlot : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// A product without that slot hides it; the first one is selected.
  void Apply(const Ptr<GoodsData>& goods, int slotIdx);
  void OnClickSlot() { onClickSlot(slotIdx_); }

  Callback<int> onClickSlot;

 private:
  Ref<Toggle> toggle;
  Ref<Label> label_ItemCnt, label_Bonus, toolTip;
  Ref<GoodsPriceUI> priceUI;
  int slotIdx_ = 0;
};
