/*
 * Reads a badge grade and its price from columns 0 and 1.
 */
#include "team/badges/TeamAbilityBMTBL.h"

TABLE(TeamAbilityBMTBL)

TeamAbilityBMData TeamAbilityBMTBL::ReadRow(const Row& row) { return {row.Int(0), row.Int(1)}; }
