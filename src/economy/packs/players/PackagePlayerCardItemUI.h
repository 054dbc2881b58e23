#pragma once

#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class Sprite;
namespace Unit {
class PlayerBaseUI;
}

/// A player whom a pack can give, with his market price.
class PackagePlayerCardItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;

  void Apply(const Ptr<PlayerBase>& card);
  void SetSelect(bool isSelected);
  /// Shows the market's price. Until the market has answered, it is the price that is stored in the card.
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
