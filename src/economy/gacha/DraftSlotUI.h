#pragma once

#include "ui/screens/UIBase.h"

class ClipPlayer;
class DualCardItem;
class Label;
class PlayerBase;
class StaffBase;
class StaffDualCardUI;
class Widget;
namespace Unit {
class PlayerBaseUI;
}

/// A card that lies face down until it is turned up, with its market price below.
class DraftSlotUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Clear();
  void Apply(const Ptr<PlayerBase>& player);
  void Apply(const Ptr<StaffBase>& staff);
  /// With its sound; gives the seconds for which nothing else should steal the show.
  float TurnUp();
  /// For a card that the user has seen before.
  void LayOpen();
  /// From now on a touch reports the index and leaves the card as it lies.
  void ListenTo(Callback<int> onClick, int index);
  void Flip();

  /// The choice of one card among several: inviting, taken or passed over.
  NESTED_ENUM(Choice, int, None, Open, Taken, Passed)
  void ShowChoice(Choice choice);

  int64_t price() const { return price_; }

 private:
  void Lay(bool isPlayer, bool isGood);
  /// Even face down, a card of a special kind can be told by its light.
  void Tint(int cardKind);

  Ref<ClipPlayer> card;
  Ref<DualCardItem> playerCard;
  Ref<StaffDualCardUI> staffCard;
  /// On the back of a good card: his position, then his club.
  Ref<Unit::PlayerBaseUI> Clues;
  Ref<Object> priceGroup, MaterialGroup, Eff_AddEffect_Good, EffectShow, EffectSelect, EffectUnSelect;
  Ref<Label> Label_Auction_Price;
  Ref<Widget> Edge;
  std::vector<Ref<Widget>> lights;
  /// By kind of card; the first is for all others, and a clear one for kinds without a light.
  std::vector<Color> kindColors;
  int64_t price_ = 0;
  bool isGood_ = false;
};
