/*
 * Reads nine cells per emblem; a cell 5 above 0 sets `isLiveOverall`.
 */
#include "cards/tables/PlayerDefineEmblemTBL.h"

TABLE(PlayerDefineEmblemTBL)

PlayerDefineEmblemData PlayerDefineEmblemTBL::ReadRow(const Row& row) {
  return {row.Int(0),     row.Text(1), row.Text(2), row.Text(3), row.Int(4),
          row.Int(5) > 0, row.Text(6), row.Text(7), row.Text(8)};
}
