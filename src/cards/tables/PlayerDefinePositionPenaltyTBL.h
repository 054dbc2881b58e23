#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(PositionPenaltyType, int, PositionStat = 0, Condition_Penalty, Lcontact_Penalty, Rcontact_Penalty,
          Power_Penalty, Eye_Penalty, Speed_Penalty, Throw_Penalty, Max)

/// How much worse a player gets when he plays out of position.
class PlayerDefinePositionPenaltyTBL : public LineTable<PlayerDefinePositionPenaltyTBL, PositionPenaltyType> {};
