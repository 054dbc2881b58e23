#pragma once

#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class Sprite;
namespace Unit {
class PlayerBaseUI;
}

/// A player of a pack, with his market price.
class PackagePlayerCardItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Apply(const Ptr<PlayerBase>& card);
  void SetSelect(bool isSelected);
  /// The market's price, or the card's own until that is known.
  void RefreshPrice();
  void OnClick_SelectPlayer();
  const Ptr<PlayerBase>& PLAYER_BASE() const { return playerBase; }

  Callback<const Ptr<PlayerBase>&> onSelectCard;

 private:
  Ref<Label> label_Price;
  Ref<Sprite> sprite_Bg;
  Ref<Unit::PlayerBaseUI> playerBaseUI;
  Ptr<PlayerBase> playerBase;
};
