#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(UppercutType, int, LH_Degree, LH_Weight, LR_Scale, Power_Min, Power_Max, Power_Weight, Max)

/// The swing for the fences of the home run contests: the best angle and power, and how much nearer good timing brings
/// a ball to them.
class UppercutTBL : public LineTable<UppercutTBL, UppercutType> {};
