/*
 * Reads 13 single cells, then two blocks of 21 numbers that start at cells 13 and 34.
 */
#include "cards/tables/PlayerPartsTBL.h"

TABLE(PlayerPartsTBL)

PlayerPartsData PlayerPartsTBL::ReadRow(const Row& row) {
  return {row.Int(0),  row.Int(1),  row.Int(2),  row.Text(3),      row.Int(4),
          row.Text(5), row.Text(6), row.Text(7), row.Text(8),      row.Int(9),
          row.Int(10), row.Int(11), row.Int(12), row.Ints<21>(13), row.Ints<21>(34)};
}
