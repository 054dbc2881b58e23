/*
 * Offers two tables under their class names for loading at start-up.
 */
#include "app/tables/StringTBL.h"

TABLE(StringTBL)
TABLE(StringPlayerTBL)
