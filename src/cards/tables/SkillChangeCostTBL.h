#pragma once

#include "app/tables/Table.h"

struct SkillChangeCostData {
  int playerKind = 0, skillChangeCash = 0;
};

/// What a new skill costs, by card kind.
class SkillChangeCostTBL
    : public KeyedTable<SkillChangeCostTBL, SkillChangeCostData, &SkillChangeCostData::playerKind> {
  SkillChangeCostData ReadRow(const Row& row) override;
};
