#pragma once

#include "ui/screens/UIBase.h"

class GoodsPriceUI;
class Label;
class Sprite;
struct GoodsData;
namespace Unit {
class ItemUnitUI;
}

/// One of several packages that the user can only buy one after another. It is already bought, on sale or locked.
class ChainGoodsListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `currChainCnt` is the number of the package that is on sale, from 1.
  void Apply(const Ptr<GoodsData>& goods, int currChainCnt, int maxChainCnt);
  void OnClick();

  Callback<const Ptr<GoodsData>&> dgGoodsClick;

 private:
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Sprite> sprite_Level;
  Ref<Label> label_Level, label_Name, label_Bonus;
  Ref<Object> sprite_NextArrow, LockGroup, completeGroup;
  Ref<GoodsPriceUI> priceGroup;
  Ptr<GoodsData> goodsData;
};
