/*
 * Reads a model part: five cells of its own, then one block of materials per graphic quality.
 */
#include "cards/tables/PlayerDefinePartsItemTBL.h"

TABLE(PlayerDefinePartsItemTBL)

PartsItemData PlayerDefinePartsItemTBL::ReadRow(const Row& row) {
  auto option = [&](int at) {
    return PartsItemOption{row.Int(at),       row.Int(at + 1),   row.Text(at + 2),  row.Text(at + 3), row.Text(at + 4),
                           row.Text(at + 5),  row.Text(at + 6),  row.Int(at + 7),   row.Text(at + 8), row.Text(at + 9),
                           row.Text(at + 10), row.Text(at + 11), row.Text(at + 12), row.Int(at + 13)};
  };
  // A block has 14 cells, so the three cover 5 to 18, 19 to 32 and 33 to 46.
  return {row.Int(0), row.Text(1), row.Enum<PlayerEquipParts>(2),
          row.Int(3), row.Text(4), {option(5), option(19), option(33)}};
}
