#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;
class Sprite;
struct ChargePremiumTBLData;

/// One premium service: its benefits, its price, and how long the user still has it.
class MonthlyServiceItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ChargePremiumTBLData& row);
  void OnClickBuy() { onClickBuy(serviceUID); }

  Callback<int> onClickBuy;

 protected:
  void OnUpdate() override { SetTimer(); }

 private:
  void SetDesc();
  void SetTimer();

  Ref<Sprite> sprite_Title, sprite_Period;
  Ref<Picture> texture_Item;
  Ref<Label> label_Title, label_Desc, label_Period, label_PurchaseDesc, label_Purchase, label_Price;
  Ref<Object> efx_Gold, efx_Black;
  int serviceUID = -1;
  ExpireTimer timer;
};
