/*
 * Gives the penalty table its TABLE entry; LineTable does the reading.
 */
#include "cards/tables/PlayerDefinePositionPenaltyTBL.h"

TABLE(PlayerDefinePositionPenaltyTBL)
