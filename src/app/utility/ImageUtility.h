#pragma once

#include "cards/PlayerEnums.h"
#include "ui/units/UnitEnum.h"

class PlayerBase;
class Texture;

GAME_ENUM(BG_TYPE, int, BG_1 = 1, BG_2, BG_3)

/// The pictures that many screens share; null when one is missing.
namespace Manage::Utility {

// A sprite of the card icon atlas.
std::string GetPlayStyleBGName(PlayStyle style, UnitEnum::Size cardSize);
std::string GetPlayStyleBGName(const Ptr<PlayerBase>& player, UnitEnum::Size cardSize);

Ptr<Texture> GetPlayerSignatureImage(int playerNo);
Ptr<Texture> GetBGTextrue(BG_TYPE type);
Ptr<Texture> GetPopupBGTextrue(std::string_view name);
Ptr<Texture> GetTrophyIcon(std::string_view strTrophyName);
Ptr<Texture> GetEventDaily7DBGTexture();
Ptr<Texture> GetEventDailyBGTexture();

}  // namespace Manage::Utility
