/*
 * Reads a play style row, with its chances in a map.
 */
#include "team/roster/PlayStyleTBL.h"

TABLE(PlayStyleTBL)

PlayStyleData PlayStyleTBL::ReadRow(const Row& row) {
  using enum PlayStyle;
  PlayStyleData data{row.Int(0), row.Int(1), row.Int(2), {}, row.Int(7), row.Int(8)};
  // Columns 3 to 6 hold the chances in this order; a 0 gets no entry.
  for (int column = 3; PlayStyle style : {RED, BLUE, GREEN, YELLOW}) {
    if (double chance = row.Double(column++); chance != 0) data.dicProb[style] = chance;
  }
  return data;
}
