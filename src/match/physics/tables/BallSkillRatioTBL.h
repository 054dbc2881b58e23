#pragma once

#include "app/tables/Table.h"

struct BallSkillData {
  int skillTID = 0, ratioValue = 0;
  uint8_t strikeCount = 0, ballCount = 0;
};

/// A ratio, and a number of strikes and balls, for each pitching skill. No rule uses them.
class BallSkillRatioTBL : public KeyedTable<BallSkillRatioTBL, BallSkillData, &BallSkillData::skillTID> {
  BallSkillData ReadRow(const Row& row) override;
};
