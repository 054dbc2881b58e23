/*
 * Holds just the `TABLE` line; the lookups are in the header.
 */
#include "match/modules/homerun/HomerunDefineTBL.h"

TABLE(HomerunDefineTBL)
