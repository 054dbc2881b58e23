#include "match/core/tables/GameRuleTBL.h"

TABLE(GameRuleTBL)
