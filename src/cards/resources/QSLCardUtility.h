#pragma once

#include "cards/resources/CardAdjust.h"

/// The year marks and the silhouettes on the cards of QSL, one of the game's editions.
class QSLCardUtility : public Card::CardAdjust {
 public:
  std::string GetYearText(const PlayerData* data) const override;
  Ptr<Texture> GetCardTexture(Size size, const PlayerBase& card) const override;
};
