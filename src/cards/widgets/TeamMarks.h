#pragma once

#include "league/UnitEnum.h"

class Sprite;

/// The symbol and the flag beside the name of a team, a club or a member.
namespace Unit::TeamMarks {

/// Shows a team's symbol. Does nothing for an unknown team, or for one of the `RealPixel` kinds.
void SetSymbol(const Ref<Sprite>& sprite, int teamID, UnitEnum::TeamSymbol symbolType, bool pixelPerfect);
/// Shows a nation's flag. If there is none, the sprite is empty and takes almost no room.
void SetNation(const Ref<Sprite>& sprite, int nationID, bool pixelPerfect);

}  // namespace Unit::TeamMarks
