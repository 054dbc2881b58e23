#pragma once

#include "cards/PlayerEnums.h"
#include "league/UnitEnum.h"

class PlayerBase;
class Texture;

/// The pictures that many screens share; null when one is missing.
namespace Manage::Utility {

// The name of a sprite in the card icon atlas.
std::string GetPlayStyleBGName(PlayStyle style, UnitEnum::Size cardSize);
std::string GetPlayStyleBGName(const Ptr<PlayerBase>& player, UnitEnum::Size cardSize);

Ptr<Texture> GetPlayerSignatureImage(int playerNo);
Ptr<Texture> GetTrophyIcon(std::string_view strTrophyName);
Ptr<Texture> GetEventDaily7DBGTexture();
Ptr<Texture> GetEventDailyBGTexture();

}  // namespace Manage::Utility
