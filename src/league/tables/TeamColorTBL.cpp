/*
 * Reads the colours that clubs refer to by id.
 */
#include "league/tables/TeamColorTBL.h"

TABLE(TeamColorTBL)

TeamColorData TeamColorTBL::ReadRow(const Row& row) {
  // The row has three channels; the fourth is fixed at 1.
  return {row.Int(0), row.Text(1), {row.Float(2), row.Float(3), row.Float(4), 1}};
}
