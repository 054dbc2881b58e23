/*
 * Defines the table of game-wide numbers, whose class adds nothing to its base.
 */
#include "app/tables/constants/GameCommonTBL.h"

TABLE(GameCommonTBL)
