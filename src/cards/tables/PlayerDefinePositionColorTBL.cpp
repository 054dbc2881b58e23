/*
 * Finds the grade that follows the one a value has.
 */
#include "cards/tables/PlayerDefinePositionColorTBL.h"

TABLE(PlayerDefinePositionColorTBL)

const GradeBand* PlayerDefinePositionColorTBL::GetNextData(int value) {
  const GradeBand* band = FindBand(value);
  // Works only while a band's `uID` is its row index: band 3 leads to row 4.
  return band && HasIndex(Rows(), band->uID + 1) ? &Rows()[band->uID + 1] : band;
}
