/*
 * Gives the pitch grade table its TABLE entry; GradeBandTable supplies the lookups.
 */
#include "cards/tables/PlayerDefinePitchColorTBL.h"

TABLE(PlayerDefinePitchColorTBL)
