#pragma once

#include "cards/tables/GradeBand.h"

using PlayerDefinePositionGradeData = GradeBand;

/// The grade of a player's fitness for a position.
class PlayerDefinePositionColorTBL : public GradeBandTable<PlayerDefinePositionColorTBL> {
 public:
  /// The band after the value's; the top band follows itself, and a value in no band has none.
  static const GradeBand* GetNextData(int value);
};
