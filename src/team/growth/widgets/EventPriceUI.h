#pragma once

class EventDiscount;
class Label;
class Picture;
class Sprite;

/// A price; during a discount also the usual one, struck through, and a badge.
class EventPriceUI : public Component {
 public:
  /// In layouts `icon` is the sprite of the money.
  void Describe(Fields& f) override;
  /// `cost` is what will be charged: see `Discounted`.
  void Apply(int64_t origin, int64_t cost, int evtRate, StringId badgeText = StringId{925645});
  void SetIcon(std::string sprite) { icon = std::move(sprite); }
  /// Before `Apply`: the price is counted in this item, which may be a kind of money.
  void SetItem(int itemID);

 private:
  std::string icon = "CASH_GOLD_002";
  Ref<Sprite> sprite_CostIcon;
  Ref<Picture> texture_CostItemIcon;
  Ref<Object> go_Origin;
  Ref<Label> label_Cost, label_CostOrigin;
  Ref<EventDiscount> evtDC;
};
