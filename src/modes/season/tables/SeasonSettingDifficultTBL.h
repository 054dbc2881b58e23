#pragma once

#include "app/tables/Table.h"

struct SeasonSettingDifficult {
  int difficult = 0;
  std::array<int, 5> aiTeamAbilityIDs{};
};

// Partial: only the badges of the computer's teams.
/// The levels at which a season can be played.
class SeasonSettingDifficultTBL
    : public KeyedTable<SeasonSettingDifficultTBL, SeasonSettingDifficult, &SeasonSettingDifficult::difficult> {
  SeasonSettingDifficult ReadRow(const Row& row) override;
};
