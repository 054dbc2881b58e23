#pragma once

#include "engine/scene/Routine.h"
#include "ui/screens/UIBase.h"

class FrontCardItem;
class GoodsPriceUI;
class Label;
struct GoodsData;

/// A button that leads to the players on offer today, and shows them one after another.
class TodayPlayerCardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<GoodsData>& newGoods);
  void OnClickGoods();

 protected:
  void OnEnable() override { Start(TurnCards()); }

 private:
  Routine TurnCards();

  Ref<FrontCardItem> cardUI;
  Ref<GoodsPriceUI> priceUI;
  Ref<Label> label_Mileage;
  Ref<Object> go_EventGroup;
  Ptr<GoodsData> goods;
};
