#pragma once

#include "cards/tables/GradeBand.h"

using PlayerDefinePitchGradeData = GradeBand;

/// The grade letter of a pitch and its colour, by the average of the pitch's four values.
class PlayerDefinePitchColorTBL : public GradeBandTable<PlayerDefinePitchColorTBL> {};
