#include "match/actors/PlayerStatus.h"

#include "match/core/GameGlobal.h"
#include "match/core/tables/GameConfigTBL.h"

namespace Match {

float PlayerStatus::LimitStatus(float value) {
  return std::max(GameGlobal::minStatusLimit(), std::min(value, GameGlobal::maxStatusLimit()));
}

float PlayerStatus::FindStaminaDecRate(float staminaRate) {
  int step =
      std::ranges::count_if(std::array{0.8f, 0.6f, 0.4f, 0.2f}, [&](float bound) { return staminaRate <= bound; });
  return GameConfigTBL::GetData(GameConfigType(ToInt(GameConfigType::StaminaEffect1st) + step));
}

}  // namespace Match
