#include "modes/season/tables/SeasonAllStarDefineTBL.h"

TABLE(SeasonAllStarDefineTBL)
