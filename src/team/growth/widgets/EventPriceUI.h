#pragma once

#include "user/items/ItemTypes.h"

class EventDiscount;
class Label;
class Picture;
class Sprite;

/// A price, which is red if the user has less. During a discount, it also shows a badge, and the usual price struck
/// through.
class EventPriceUI : public Component {
 public:
  /// In layouts `payment` is the kind of money.
  void Describe(Fields& f) override;
  /// `cost` is what will be charged: see `Discounted`.
  void Apply(int64_t origin, int64_t cost, int evtRate, StringId badgeText = StringId{925645});
  /// Sets the item in which the price is paid, which may be a kind of money. Call this before `Apply`.
  void SetItem(int itemID) { itemID_ = itemID; }

 private:
  void ShowIcon(int itemID);

  ITEM_EFFECT_CATEGORY payment = ITEM_EFFECT_CATEGORY::Cash;
  int itemID_ = 0;
  Ref<Sprite> sprite_CostIcon;
  Ref<Picture> texture_CostItemIcon;
  Ref<Object> go_Origin;
  Ref<Label> label_Cost, label_CostOrigin;
  Ref<EventDiscount> evtDC;
};
