#pragma once

#include "cards/tables/GradeBand.h"

using PlayerDefinePositionGradeData = GradeBand;

/// The grade of a player's fitness for a position.
class PlayerDefinePositionColorTBL : public GradeBandTable<PlayerDefinePositionColorTBL> {
 public:
  /// The grade above the one that `value` has; for the best grade, that grade itself. Null for a value without a grade.
  static const GradeBand* GetNextData(int value);
};
