#pragma once

#include "cards/tables/GradeBand.h"

using PlayerDefinePitchGradeData = GradeBand;

/// The grade of a pitch's value.
class PlayerDefinePitchColorTBL : public GradeBandTable<PlayerDefinePitchColorTBL> {};
