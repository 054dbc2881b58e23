#pragma once

#include "cards/tables/GradeBand.h"

using PlayerDefinePositionGradeData = GradeBand;

/// The grade of a player's fitness for a position.
class PlayerDefinePositionColorTBL : public GradeBandTable<PlayerDefinePositionColorTBL> {
 public:
  /// The next better grade than that of the value, or the best grade itself. Null for a value without a grade.
  static const GradeBand* GetNextData(int value);
};
