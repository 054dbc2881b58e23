#pragma once

#include "cards/widgets/PlayerCardFace.h"

/// The small front of a player card, 70 by 98 units, for lineups, slots and pickers.
class SmallCardItem : public PlayerCardFace {
 public:
  SmallCardItem() : PlayerCardFace(CardSide::Small) {}

  static void SetCardBG(const Ref<Sprite>& sprite, const Ptr<PlayerBase>& player, bool bSmall);

 private:
  void DrawSide(const PlayerInMatch* inMatch) override;
};
