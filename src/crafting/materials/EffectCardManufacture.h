#pragma once

#include "team/growth/effects/GrowthEffect.h"

class DualCardItem;
class Label;
class PlayerBase;

/// Presents a card that was just made, and says that it waits in the mailbox.
class EffectCardManufacture : public GrowthEffect {
 public:
  NESTED_ENUM(Kind, int, Legend, TopCard, Monster)

  /// Nothing for an unknown player.
  static void Open(Kind kind, const Ptr<PlayerBase>& player);

  void Describe(Fields& f) override;

 private:
  void Apply(Kind kind, const Ptr<PlayerBase>& player);
  void OnClickClose();

  Kind kind_ = Kind::Legend;
  Ref<DualCardItem> dualCard;
  Ref<Label> label_Name, label_ResultAuctionPrice;
  /// The legends and badges for which the card is a material.
  Ref<Object> MaterialGroup;
};
