#include "match/actors/Player.h"

#include "cards/PlayerBase.h"

namespace Match {

float Player::StaminaRate() const { return isLineupPitcher() ? playerBase->staminaRate() : 1; }

}  // namespace Match
