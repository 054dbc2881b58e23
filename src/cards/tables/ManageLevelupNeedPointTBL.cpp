/*
 * Fills each entry from three integer cells in field order.
 */
#include "cards/tables/ManageLevelupNeedPointTBL.h"

TABLE(ManageLevelupNeedPointTBL)

ManageLevelupNeedPointData ManageLevelupNeedPointTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2)};
}
