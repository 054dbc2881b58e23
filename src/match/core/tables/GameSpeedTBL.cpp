#include "match/core/tables/GameSpeedTBL.h"

TABLE(GameSpeedTBL)
