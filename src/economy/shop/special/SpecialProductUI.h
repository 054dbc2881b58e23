#pragma once

#include "economy/shop/LimitProductUI.h"

/// Shows the product of a big sale as a poster, with the discount and everything that the product contains.
class SpecialProductUI : public LimitProductUI {
 public:
  static void Open();

  void Describe(Fields& f) override;

 private:
  void Apply(const Ptr<GoodsData>& goods) override;

  Ref<Object> SaleGroup;
  Ref<Label> label_SalePercent;
};
