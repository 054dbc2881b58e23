#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/screens/UIBase.h"

class GoodsPriceUI;
class Label;
class Picture;
class Sprite;
struct ChargeMonthData;
struct GoodsData;

/// One monthly pass: its price, or how long the user still has it.
class MonthlyPassItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<GoodsData>& goods, const ChargeMonthData& pass);
  void Select(bool isSelected);
  void OnClickItem() { onClick_Item(tag); }

  Callback<int> onClick_Item;
  /// The pass's row in `ChargeMonthTBL`.
  int tag = -1;

 protected:
  void OnUpdate() override { ShowTime(); }

 private:
  void ShowTime();

  Ref<Picture> texture_item;
  Ref<Label> label_Title, label_Price;
  Ref<Object> sprite_Select;
  Ref<Sprite> sprite_Price;
  Ref<GoodsPriceUI> priceUI;
  ExpireTimer timer;
};
