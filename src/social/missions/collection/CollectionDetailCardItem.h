#pragma once

#include "ui/screens/UIBase.h"

class BandButtonUI;
class DualCardItem;
class Label;
class PlayerBase;

/// A card on one of the collection book's lists. If the user lacks it, a tap leads to the market.
class CollectionDetailCardItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& playerBase, bool bHaveCard);
  void OnMoveAuction();

 private:
  Ref<DualCardItem> item_DualCard;
  Ref<Label> label_Price;
  Ref<BandButtonUI> button_BandButton;
  int playerID = 0;
};
