#pragma once

#include "app/tables/ConstantsTable.h"

GAME_ENUM(ClubBattleDefine, int, Default_Reword_Point, Join_Members, RankingPage_CountMax, RankingPage_TopMax, Max)

/// The constants of the club war.
class ClubBattleDefineTBL : public ConstantsTable<ClubBattleDefineTBL, ClubBattleDefine, float> {};
