/*
 * Holds just the `TABLE` line; loading and lookup come from `LevelTable`.
 */
#include "league/tables/GameConfigTBL.h"

TABLE(GameConfigTBL)
