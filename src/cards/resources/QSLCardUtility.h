#pragma once

#include "cards/resources/CardAdjust.h"

/// The year mark and the silhouettes on the cards of the game's edition QSL.
class QSLCardUtility : public Card::CardAdjust {
 public:
  std::string GetYearText(const PlayerData* data) const override;
  Ptr<Texture> GetCardTexture(Size size, const PlayerBase& card) const override;
};
