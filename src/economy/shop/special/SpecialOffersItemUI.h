#pragma once

#include "ui/screens/UIBase.h"

class Button;
class GoodsPriceUI;
class Label;
class Sprite;
struct GoodsData;
namespace Unit {
class ItemUnitUI;
}

/// Whom a special offer addresses. A product has this number as its sub-category.
GAME_ENUM(SpecialOfferType, int, NewUser, ComebackUser, Account_First, Monthly_First, MAX)

/// One special offer: its contents, the time left, and its price.
class SpecialOffersItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<GoodsData>& goods);
  void OnClickPurchase();

 protected:
  void OnUpdate() override;

 private:
  void ShowItem();
  void ShowPurchase();
  void ShowTime();
  std::string ExpireText() const;

  Ref<Label> label_TagName, label_MainItemName, label_ItemList, label_ExpireTime, label_PurchaseInfo, label_Purchase;
  Ref<Sprite> sprite_Image;
  Ref<Unit::ItemUnitUI> uiItemUnit;
  Ref<Button> button_Purchase;
  Ref<GoodsPriceUI> uiPrice;
  Ptr<GoodsData> goodsData;
};
