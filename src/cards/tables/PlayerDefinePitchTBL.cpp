/*
 * Builds a pitch from cells 0 to 17 by position, so the cells must keep the order of the struct's
 * members.
 */
#include "cards/tables/PlayerDefinePitchTBL.h"

TABLE(PlayerDefinePitchTBL)

PlayerDefinePitch PlayerDefinePitchTBL::ReadRow(const Row& row) {
  return {row.Int(0),   row.Text(1),  row.Int(2),    row.Int(3),    row.Text(4),   row.Text(5),
          row.Byte(6),  row.Byte(7),  row.Byte(8),   row.Byte(9),   row.Byte(10),  row.Byte(11),
          row.Byte(12), row.Byte(13), row.Float(14), row.Float(15), row.Float(16), row.Float(17)};
}
