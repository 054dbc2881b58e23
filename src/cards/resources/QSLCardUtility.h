#pragma once

#include "cards/resources/CardAdjust.h"

/// The year mark and the silhouettes of this edition's cards.
class QSLCardUtility : public Card::CardAdjust {
 public:
  std::string GetYearText(const PlayerData* data) const override;
  Ptr<Texture> GetCardTexture(Size size, const PlayerBase& card) const override;
};
