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
  /// A tall tile also says what the product does.
  void ApplyElementShop(const Ptr<GoodsData>& goods, bool isTall = false);
  /// 0 if the tile shows no product.
  int goodsID() const;
  void OnClick_ShopElement();
  void OnClick_PlayerList();

  /// Called when the tile is tapped; `TapGoods` by default.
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
