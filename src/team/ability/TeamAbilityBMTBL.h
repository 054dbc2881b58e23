#pragma once

#include "app/tables/Table.h"

struct TeamAbilityBMData {
  int grade, cost;
};

/// The cash price of a badge that is bought, by its grade.
class TeamAbilityBMTBL : public KeyedTable<TeamAbilityBMTBL, TeamAbilityBMData, &TeamAbilityBMData::grade> {
  TeamAbilityBMData ReadRow(const Row& row) override;
};
