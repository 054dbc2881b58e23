#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct GoodsData;
struct GoodsSlotData;

/// Shows the price of a product. If it is free or can't be bought, a notice says so instead.
class GoodsPriceUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the price of one of the amounts in which the product is sold; nothing if `goods` is null.
  void Apply(const Ptr<GoodsData>& goods, int slotIndex = 0);

 private:
  bool ShowNotice(const GoodsData& goods);
  void ShowPrice(const GoodsData& goods, const GoodsSlotData& slot);

  Ref<Object> priceGroup, noticeGroup, mileageGroup, beforeGroup;
  Ref<Sprite> sprite_BuyIcon, sprite_NoticeLabel;
  Ref<Label> label_BeforePrice, label_AfterPrice, label_Notice, label_Mileage;
};
