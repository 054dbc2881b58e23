/*
 * Sets up two tables whose reading and lookup come from the SeasonUpStatTable template.
 */
#include "modes/season/tables/SeasonUpStatTables.h"

TABLE(SeasonPlayerUpStatTBL)
TABLE(SeasonDefaultUpStatTBL)
