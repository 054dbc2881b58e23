#include "modes/season/tables/SeasonSettingDifficultTBL.h"

TABLE(SeasonSettingDifficultTBL)

SeasonSettingDifficult SeasonSettingDifficultTBL::ReadRow(const Row& row) { return {row.Int(0), row.Ints<5>(19)}; }
