#pragma once

#include "ui/screens/UIBase.h"

class FreeEventUI;
class GoodsEventUI;
class GoodsPriceUI;
class GoodsStateUI;
class Label;
class Sprite;
struct GoodsData;
namespace Unit {
class ItemUnitUI;
}

/// The tile of one product.
class ElementShop : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// A tall tile says what the product is for.
  void ApplyElementShop(const Ptr<GoodsData>& goods, bool isTall = false);
  /// 0 without a product.
  int goodsID() const;
  void OnClick_ShopElement();
  void OnClick_PlayerList();

  /// `TapGoods`, unless the screen does more with it.
  Callback<const Ptr<GoodsData>&> onClick_ShopElement;

 protected:
  void OnUpdate() override;

 private:
  void ShowAgent();

  Ref<Sprite> sprite_Edge, sprite_Border, sprite_Effect_x;
  Ref<Label> label_Effect, label_EffDesc, label_Bonus, label_Name, label_Desc;
  Ref<Object> agentUI, btn_PlayerList;
  Ref<GoodsEventUI> eventUI;
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<GoodsPriceUI> priceUI;
  Ref<FreeEventUI> freeEventUI;
  Ref<GoodsStateUI> stateUI;
  Ptr<GoodsData> goodsData;
  bool isTall = false;
};
