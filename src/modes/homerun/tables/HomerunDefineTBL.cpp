/*
 * Registers HomerunDefineTBL through the TABLE macro; it adds no lookups.
 */
#include "modes/homerun/tables/HomerunDefineTBL.h"

TABLE(HomerunDefineTBL)
