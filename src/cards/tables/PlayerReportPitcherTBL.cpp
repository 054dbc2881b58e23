/*
 * Reads the id, nine course weights from cell 4 and eight pitch weights from cell 13.
 */
#include "cards/tables/PlayerReportPitcherTBL.h"

TABLE(PlayerReportPitcherTBL)

PlayerReportPitcherData PlayerReportPitcherTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Ints<9>(4), row.Ints<8>(13)};
}
