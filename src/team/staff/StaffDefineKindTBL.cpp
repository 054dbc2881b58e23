/*
 * Reads the table of staff card kinds: an id, five names of backgrounds and effects, then four
 * label styles.
 */
#include "team/staff/StaffDefineKindTBL.h"

TABLE(StaffDefineKindTBL)

static LabelOptionInfo ReadLabel(const Row& row, int cell) {
  // Each label takes six cells in a row, so the blocks start at 6, 12, 18 and 24. The back label,
  // for example, runs from cell 12 to cell 17. A new field here would move every later block.
  return {.nameColorID = row.Int(cell),
          .effectOption = row.Int(cell + 1),
          .effColorID = row.Int(cell + 2),
          .isGradation = row.Int(cell + 3) > 0,
          .topGradationColorID = row.Int(cell + 4),
          .botGradationColorID = row.Int(cell + 5)};
}

StaffDefineKindData StaffDefineKindTBL::ReadRow(const Row& row) {
  return {.kindID = row.Int(0),
          .frontBG = row.Text(1),
          .smallBG = row.Text(2),
          .backBG = row.Text(3),
          .frontEffectPrefab = row.Text(4),
          .smallEffectPrefab = row.Text(5),
          .frontLabel = ReadLabel(row, 6),
          .backLabel = ReadLabel(row, 12),
          .smallLabel = ReadLabel(row, 18),
          .listItemLabel = ReadLabel(row, 24)};
}
