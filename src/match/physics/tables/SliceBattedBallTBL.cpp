/*
 * Sets up the table whose values shape a batted ball's curve.
 */
#include "match/physics/tables/SliceBattedBallTBL.h"

TABLE(SliceBattedBallTBL)
