#pragma once

#include "economy/items/widgets/ItemUnitUX.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;
class Sprite;

/// One of the cards from which the user picks a reward.
class MatchRewardPickSlotUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  using UIBase::Init;
  void Init(int index, Callback<int> action);
  /// `isEffect` marks the card that the user has picked.
  void Open(const ItemUnit& item, bool isEffect);
  void Hide();

  int slotIndex = 0;

 private:
  void OnPicked() { pickAction(slotIndex); }

  Unit::ItemUnitUX uxItemSlot;
  Ref<Label> label_Item;
  Ref<Picture> texture_Close;
  Ref<Sprite> backSprite;
  Ref<Object> eff_begin, eff_open;
  Callback<int> pickAction;
};
