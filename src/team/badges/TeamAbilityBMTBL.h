#pragma once

#include "app/tables/Table.h"

struct TeamAbilityBMData {
  int grade, cost;
};

/// Badges (`TeamAbility`) make the players of a roster stronger. Most are produced, but some are bought: this is their
/// price in diamonds, by grade.
class TeamAbilityBMTBL : public KeyedTable<TeamAbilityBMTBL, TeamAbilityBMData, &TeamAbilityBMData::grade> {
  TeamAbilityBMData ReadRow(const Row& row) override;
};
