#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct ItemData;

/// A coupon that lowers the market's fee, or the choice to use none.
class DiscountTicketListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// A null `coupon` stands for using none.
  void Apply(const Ptr<ItemData>& coupon, bool isChosen);

  Callback<> onClick;

 private:
  void OnClick() { onClick(); }

  Ref<Object> go_ItemIconGroup, go_CancelGroup;
  Ref<Sprite> sprite_ItemIcon, sprite_Chosen;
  Ref<Label> label_ItemPercent, label_Name, label_ItemCount;
};
