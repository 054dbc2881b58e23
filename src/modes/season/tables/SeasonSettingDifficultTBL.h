#pragma once

#include "app/tables/Table.h"

struct SeasonSettingDifficult {
  int difficult = 0, nameStringID = 0;
  std::string difficultIconName;
  std::array<int, 5> aiTeamAbilityIDs{};
};

// Partial: only the name, the emblem and the badges of the computer's teams.
/// The levels at which a season can be played.
class SeasonSettingDifficultTBL
    : public KeyedTable<SeasonSettingDifficultTBL, SeasonSettingDifficult, &SeasonSettingDifficult::difficult> {
  SeasonSettingDifficult ReadRow(const Row& row) override;
};
