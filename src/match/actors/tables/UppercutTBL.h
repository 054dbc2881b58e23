#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(UppercutType, int, LH_Degree, LH_Weight, LR_Scale, Power_Min, Power_Max, Power_Weight, Max)

/// How the batter hits in a home run contest: the best angle and power, and how much nearer to them good timing brings
/// the ball.
class UppercutTBL : public LineTable<UppercutTBL, UppercutType> {};
