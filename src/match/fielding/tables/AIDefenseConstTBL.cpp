/*
 * Applies the `TABLE` macro to the table of fielding constants.
 */
#include "match/fielding/tables/AIDefenseConstTBL.h"

TABLE(AIDefenseConstTBL)
