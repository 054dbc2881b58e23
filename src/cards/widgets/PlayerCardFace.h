#pragma once

#include "cards/widgets/CardFace.h"
#include "cards/widgets/CardUI.h"

namespace Unit {
class PlayerBaseUI;
}

/// What the front, the back and the small face of a player card do alike.
class PlayerCardFace : public CardFace<CardUI> {
 public:
  using CardUI::Adjust;
  using CardUI::Apply;
  void Apply(const Ptr<PlayerBase>& player) override;
  void Apply(const PlayerInMatch& player) override;
  bool Adjust(const Ptr<PlayerBase>& player) override;
  bool Adjust(const PlayerInMatch& player) override;
  void SetLockActive(bool isActive, bool isAwakening) override;
  void SetConditionActive(bool isActive, bool isAwakening) override;
  void SetOverall(int overall, bool isAwakening) override;

  /// Gives the name the style of the card's kind.
  void SetNameOption(const Ptr<PlayerBase>& player);
  virtual void SetPlayerBaseUI(const Ptr<PlayerBase>& player);
  Ref<Unit::PlayerBaseUI> unit_PlayerBase() const;

 protected:
  using CardFace::CardFace;
  /// Draws the parts that only this face has. `inMatch` is the player on the field whom the card shows, or null.
  virtual void DrawSide(const PlayerInMatch* inMatch) = 0;
  void SetEffectCardBG();

 private:
  void Show(const PlayerInMatch* inMatch);
  void SetCardUI(const PlayerInMatch* inMatch);
};
