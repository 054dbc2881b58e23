#include "cards/resources/QSLCardUtility.h"

#include "cards/PlayerData.h"

std::string QSLCardUtility::GetYearText(const PlayerData* data) const {
  return data && data->year > 0 ? Format("`{0:D2}", data->year % 100) : "";
}

Ptr<Texture> QSLCardUtility::GetCardTexture(Size, const PlayerBase& card) const {
  return LoadPhoto(card, {"Common/170124_PLAYER_004", "Common/170124_PLAYER_002", "Common/170124_PLAYER_003",
                          "Common/170124_PLAYER_001"});
}
