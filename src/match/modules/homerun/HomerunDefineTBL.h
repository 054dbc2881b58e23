/*
 * Names the constants of the home run race and gives access to them by key, either as stored or
 * cut to whole numbers.
 */
#pragma once

#include "app/tables/LineTable.h"

// The order gives the keys their numbers: a key put in the middle shifts those behind it, and
// `Max` has to stay last.
GAME_ENUM(eHomerunDefine, int, eHomerunDefine_MaxRefillTicketCount, eHomerunDefine_PlayTime,
          eHomerunDefine_BonusTimeDistance, eHomerunDefine_BonusTime, eHomerunDefine_BurningMax,
          eHomerunDefine_BurningTime, eHomerunDefine_BurningEffect, eHomerunDefine_MaxDistance, eHomerunDefine_MaxPoint,
          eHomerunDefine_HitPoint, eHomerunDefine_HomerunPoint, eHomerunDefine_ComboPoint,
          eHomerunDefine_CyclingHomerun, eHomerunDefine_AimHomerun, eHomerunDefine_PlusContact,
          eHomerunDefine_PlusPower, eHomerunDefine_SpecialballDefaultGroup, eHomerunDefine_PitcherRight,
          eHomerunDefine_PitcherLeft, eHomerunDefine_HitMaxPoint, eHomerunDefine_HitMaxHomerun,
          eHomerunDefine_HitMaxDist, eHomerunDefine_HitMaxCombo, eHomerunDefine_Stadium, eHomerunDefine_BallSpeed,
          eHomerunDefine_BurningContact, eHomerunDefine_BurningPower, eHomerunDefine_Goal_PlusBurningPower, Max)

/// The constants of the home run race.
class HomerunDefineTBL : public LineTable<HomerunDefineTBL, eHomerunDefine> {
 public:
  // Drops the fraction, so 2.9 becomes 2. Where fractions matter, as for the seconds of the
  // burning time, `GetData` is used directly.
  static int GetInt(eHomerunDefine key) { return TruncToInt(GetData(key)); }
};
