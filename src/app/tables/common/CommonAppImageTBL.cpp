/*
 * Fills a record from four cells; a shorter line ends the loading.
 */
#include "app/tables/common/CommonAppImageTBL.h"

CommonAppImageData CommonAppImageTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Text(1), row.Float(2), row.Int(3)};
}
