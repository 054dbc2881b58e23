/*
 * Draws the small front of a player card: the background that `GetFrontBG` picks for the player,
 * then the effect background.
 */
#include "cards/widgets/SmallCardItem.h"

#include "cards/resources/CardUtility.h"

TEMPLATE("PlayerCard/SmallCard", SmallCardItem)

void SmallCardItem::SetCardBG(const Ref<Sprite>& sprite, const Ptr<PlayerBase>& player, bool bSmall) {
  Card::Utility::SetCardBG(sprite, Card::Utility::GetFrontBG(*player, bSmall));
}

void SmallCardItem::DrawSide(const PlayerInMatch*) {
  SetCardBG(sprite_CardBG, playerBase, true);
  SetEffectCardBG();
}
