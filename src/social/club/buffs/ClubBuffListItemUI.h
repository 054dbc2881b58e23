#pragma once

#include "economy/shop/GoodsData.h"
#include "ui/screens/UIBase.h"

class Button;
class ClubBuffItemUI;
class Label;
struct ClubBuffData;

namespace Club {
struct BuffUserData;
}

/// A buff that the club owns or can buy, with one button: it buys the buff, puts it into a slot, or leads to the screen
/// where the buff helps.
class ClubBuffListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Club::BuffUserData& buff, bool isShow);
  void Apply(const Ptr<GoodsData>& goods, bool isShow);

  void OnMove();
  void OnEquip() { onClickEquip(); }
  void OnBuy() { onClickBuy(); }

  Callback<> onClickEquip, onClickBuy;

 private:
  void ShowBuff(const ClubBuffData& data, const Text& level);
  void ShowButton(const Ref<Button>& shown);

  Ref<ClubBuffItemUI> uiBuffIcon;
  Ref<Label> label_Name, label_Level, label_Desc, label_Cost;
  Ref<Object> goCost;
  Ref<Button> button_Move, button_Equip, button_Buy;
  /// The link (`AppMove`) to the screen where the buff helps.
  int scene = 0, subScene = 0;
};
