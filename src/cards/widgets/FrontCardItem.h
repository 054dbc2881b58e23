#pragma once

#include "cards/widgets/PlayerCardFace.h"

/// The large front of a player card, 150 by 210 units.
class FrontCardItem : public PlayerCardFace {
 public:
  FrontCardItem() : PlayerCardFace(CardSide::Front) {}

  void SetPlayerBaseUI(const Ptr<PlayerBase>& player) override;
  void SetTextureColor(Color color) override;

 private:
  void DrawSide(const PlayerInMatch* inMatch) override;
};
