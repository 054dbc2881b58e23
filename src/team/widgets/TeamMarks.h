#pragma once

#include "ui/controls/UnitEnum.h"

class Sprite;

/// The symbol and the flag beside the name of a team, a club or a member.
namespace Unit::TeamMarks {

/// Shows a team's symbol; an unknown team and the `RealPixel` kinds change nothing.
void SetSymbol(const Ref<Sprite>& sprite, int teamID, UnitEnum::TeamSymbol symbolType, bool pixelPerfect);
/// Shows a nation's flag; without one the sprite gives up its room.
void SetNation(const Ref<Sprite>& sprite, int nationID, bool pixelPerfect);

}  // namespace Unit::TeamMarks
