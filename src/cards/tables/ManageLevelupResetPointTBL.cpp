/*
 * Takes the kind and its points from two cells.
 */
#include "cards/tables/ManageLevelupResetPointTBL.h"

TABLE(ManageLevelupResetPointTBL)

ManageLevelupResetPointData ManageLevelupResetPointTBL::ReadRow(const Row& row) { return {row.Int(0), row.Int(1)}; }
