#pragma once

#include "team/growth/effects/GrowthEffect.h"

class DualCardItem;
class Label;
class PlayerBase;

/// Presents a card that was just made, and says that it is in the mailbox.
class EffectCardManufacture : public GrowthEffect {
 public:
  NESTED_ENUM(Kind, int, Legend, TopCard, Monster)

  /// Does nothing if `player` is null.
  static void Open(Kind kind, const Ptr<PlayerBase>& player);

  void Describe(Fields& f) override;

 private:
  void Apply(Kind kind, const Ptr<PlayerBase>& player);
  void OnClickClose();

  Kind kind_ = Kind::Legend;
  Ref<DualCardItem> dualCard;
  Ref<Label> label_Name, label_ResultAuctionPrice;
  /// Names the legends and badges for which the card can be used as a material.
  Ref<Object> MaterialGroup;
};
