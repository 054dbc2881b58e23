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
  /// Turns the card up, with its sound. A good card turns up after a drum roll; returns the seconds that this takes, or
  /// 0 for any other card.
  float TurnUp();
  /// Shows the card face up at once, because the user has seen it before.
  void LayOpen();
  /// From now on, a tap reports the index instead of turning the card over.
  void ListenTo(Callback<int> onClick, int index);
  void Flip();

  /// How a card looks that the user can choose: still on offer, taken or passed over.
  NESTED_ENUM(Choice, int, None, Open, Taken, Passed)
  void ShowChoice(Choice choice);

  int64_t price() const { return price_; }

 private:
  void Lay(bool isPlayer, bool isGood);
  /// Gives cards of special kinds a light of their own, which shows even while they lie face down.
  void Tint(int cardKind);

  Ref<ClipPlayer> card;
  Ref<DualCardItem> playerCard;
  Ref<StaffDualCardUI> staffCard;
  /// Hints on the back of a good card: the player's position, then his club.
  Ref<Unit::PlayerBaseUI> Clues;
  Ref<Object> priceGroup, MaterialGroup, Eff_AddEffect_Good, EffectShow, EffectSelect, EffectUnSelect;
  Ref<Label> Label_Auction_Price;
  Ref<Widget> Edge;
  std::vector<Ref<Widget>> lights;
  /// The colour of the light, by kind of card; a kind without one gets the first. Where the colour is transparent, only
  /// good cards have a light, in the first colour.
  std::vector<Color> kindColors;
  int64_t price_ = 0;
  bool isGood_ = false;
};
