#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(UppercutType, int, LH_Degree, LH_Weight, LR_Scale, Power_Min, Power_Max, Power_Weight, Max)

/// How the batter hits in a home run contest. The better his timing, the harder the hit and the nearer to the best
/// angle.
class UppercutTBL : public LineTable<UppercutTBL, UppercutType> {};
