/*
 * Makes a record of each line's first four cells, reading the file from the built-in resources.
 */
#include "app/tables/CommonAppImageTBL.h"

CommonAppImageData CommonAppImageTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Text(1), row.Float(2), row.Int(3)};
}

bool CommonAppImageTBL::Load() {
  TableReader reader;
  return reader.Open("TBL", fileName(), true) && reader.ReadRows([this](const Row& row) { Add(ReadRow(row)); });
}
