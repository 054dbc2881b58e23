/*
 * Draws the front of a large player card: its photo tint, its background and the effect that goes
 * with it.
 */
#include "cards/widgets/FrontCardItem.h"

#include "cards/resources/CardUtility.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerCard/FrontCard", FrontCardItem)

void FrontCardItem::SetPlayerBaseUI(const Ptr<PlayerBase>& player) {
  PlayerCardFace::SetPlayerBaseUI(player);
  // Clears a tint set for the card shown before.
  SetTextureColor(Color::White());
}

void FrontCardItem::SetTextureColor(Color color) {
  if (auto unit = unit_PlayerBase()) unit->SetTextureColor(color);
}

void FrontCardItem::DrawSide(const PlayerInMatch*) {
  Card::Utility::SetCardBG(sprite_CardBG, Card::Utility::GetFrontBG(*playerBase, false));
  SetEffectCardBG();
}
