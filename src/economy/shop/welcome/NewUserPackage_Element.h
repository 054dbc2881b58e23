/*
 * Declares a card that shows one package and leaves the buying to whoever sets `onClickBuy`.
 */
#pragma once

#include "ui/screens/UIBase.h"

class Button;
class Label;
class Sprite;
struct GoodsData;

/// One of the packages for new or returning users.
class NewUserPackage_Element : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<GoodsData>& goods);
  void OnClickBuy();
  void OnClick_PlayerList();

  Callback<const Ptr<GoodsData>&> onClickBuy;

 private:
  Ref<Sprite> sprite_Banner;
  Ref<Object> bonus_Group, btn_PlayerList;
  Ref<Label> label_Name, label_List, label_Cost, label_Mileage;
  Ref<Button> btn_Buy;
  // Stored by `Apply`, so that a tap acts on the product that the card shows.
  Ptr<GoodsData> goodsData;
};
