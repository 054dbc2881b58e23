#pragma once

#include "cards/PlayerEnums.h"
#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class SmallCardItem;

/// A drafted card with its place in the lineup or among the pitchers.
class EffectDraftCardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// `index` counts from 0; without it the card shows no number.
  void Apply(const Ptr<PlayerBase>& player, std::optional<int> index, PlayerPosition position);

 private:
  Ref<Label> label_LineupPosition, label_SlotNo;
  Ref<Object> label_SlotNoBG, goGoodCard;
  Ref<SmallCardItem> uiCard;
};
