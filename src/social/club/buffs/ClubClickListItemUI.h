#pragma once

#include "economy/shop/GoodsData.h"
#include "ui/screens/UIBase.h"

class Label;
class Toggle;

/// One of the amounts in which a product is sold; the user chooses one of them.
class ClubClickListItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const GoodsSlotData& data);
  void OnClickItem();

  Callback<> onClickItem;

 private:
  Ref<Toggle> toggle;
  Ref<Label> label_Count, label_Cost;
};
