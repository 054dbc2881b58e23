#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(ClubBattleDefine, int, Default_Reword_Point, Join_Members, RankingPage_CountMax, RankingPage_TopMax, Max)

/// The constants of the club war.
class ClubBattleDefineTBL : public LineTable<ClubBattleDefineTBL, ClubBattleDefine> {};
