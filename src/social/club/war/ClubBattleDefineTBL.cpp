#include "social/club/war/ClubBattleDefineTBL.h"

TABLE(ClubBattleDefineTBL)
