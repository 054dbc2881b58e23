#include "social/club/war/ClubBattlePointBonusRatioTBL.h"

TABLE(ClubBattlePointBonusRatioTBL)
