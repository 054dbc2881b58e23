/*
 * Turns a table row into a `StaffDefineKindData`: the key and five texts from columns 0 to 5, then
 * four label styles that start six columns apart, at 6, 12, 18 and 24.
 */
#include "cards/staff/StaffDefineKindTBL.h"

#include "cards/tables/CardLook.h"

TABLE(StaffDefineKindTBL)

StaffDefineKindData StaffDefineKindTBL::ReadRow(const Row& row) {
  return {.kindID = row.Int(0),
          .frontBG = row.Text(1),
          .smallBG = row.Text(2),
          .backBG = row.Text(3),
          .frontEffectPrefab = row.Text(4),
          .smallEffectPrefab = row.Text(5),
          .frontLabel = ReadLabelOption(row, 6),
          .backLabel = ReadLabelOption(row, 12),
          .smallLabel = ReadLabelOption(row, 18),
          .listItemLabel = ReadLabelOption(row, 24)};
}
