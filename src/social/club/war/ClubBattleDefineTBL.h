#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(ClubBattleDefine, int, Default_Reword_Point, Join_Members, RankingPage_CountMax, RankingPage_TopMax, Max)

/// The constants of the club war, in which members earn points for their club with their matches.
class ClubBattleDefineTBL : public LineTable<ClubBattleDefineTBL, ClubBattleDefine> {};
