/*
 * Reads a level's name, icon and five ability ids, skipping unused columns.
 */
#include "modes/season/tables/SeasonSettingDifficultTBL.h"

TABLE(SeasonSettingDifficultTBL)

SeasonSettingDifficult SeasonSettingDifficultTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Text(17), row.Ints<5>(19)};
}
