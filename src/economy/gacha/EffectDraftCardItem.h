#pragma once

#include "cards/PlayerEnums.h"
#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class SmallCardItem;

/// A drafted card with its place in the lineup or on the staff.
class EffectDraftCardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `index` counts from 0; without one there is no number.
  void Apply(const Ptr<PlayerBase>& player, std::optional<int> index, PlayerPosition position);

 private:
  Ref<Label> label_LineupPosition, label_SlotNo;
  Ref<Object> label_SlotNoBG, goGoodCard;
  Ref<SmallCardItem> uiCard;
};
