/*
 * Builds a ballpark's entry from the first three cells of its row.
 */
#include "match/physics/tables/StadiumTBL.h"

TABLE(StadiumTBL)

StadiumData StadiumTBL::ReadRow(const Row& row) { return {row.Int(0), row.Text(1), row.Text(2)}; }
