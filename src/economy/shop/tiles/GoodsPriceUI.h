#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct GoodsData;
struct GoodsSlotData;

/// What a product costs now, or in its place why it can't be bought or costs nothing.
class GoodsPriceUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows one of the product's prices; nothing without a product.
  void Apply(const Ptr<GoodsData>& goods, int slotIndex = 0);

 private:
  bool ShowNotice(const GoodsData& goods);
  void ShowPrice(const GoodsData& goods, const GoodsSlotData& slot);

  Ref<Object> priceGroup, noticeGroup, mileageGroup, beforeGroup;
  Ref<Sprite> sprite_BuyIcon, sprite_NoticeLabel;
  Ref<Label> label_BeforePrice, label_AfterPrice, label_Notice, label_Mileage;
};
