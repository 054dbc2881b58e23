#include "match/core/tables/GameConfigTBL.h"

TABLE(GameConfigTBL)
