#pragma once

#include "app/tables/Table.h"

// Rates are fractions of `BASE_PERCENTILE`.

struct ManageRankUpStepData {
  /// The rank that the card reaches.
  int rankupStep = 0;
  uint8_t matEnchantMin = 0;
  int matOverallGap = 0;
  uint8_t matStaffRankMin = 0;
  int rankupBaseProb = 0;
};

/// For each rank: what is asked of the player and the staff member who are given up for it, and the chance of success.
class ManageRankUpStepTBL : public ListTable<ManageRankUpStepTBL, ManageRankUpStepData> {
 public:
  static const ManageRankUpStepData* GetDataByRank(int rank) {
    return FindRow(&ManageRankUpStepData::rankupStep, rank);
  }

 private:
  ManageRankUpStepData ReadRow(const Row& row) override;
};

GAME_ENUM(RankupBonusType, int, None, PlayerOverall, StaffRank)

struct ManageRankUpBonusData {
  RankupBonusType rankupBonusType = RankupBonusType::None;
  int rangeMin = 0, rangeMax = 0, bonusSuccessRate = 0;
};

/// What the player or the staff member who is given up adds to the chance of a rank-up, by how far they exceed the
/// least that is asked of them.
class ManageRankUpBonusTBL : public ListTable<ManageRankUpBonusTBL, ManageRankUpBonusData> {
 public:
  /// The bonus of the first row that covers the excess, or 0.
  static int GetRankUpBonusSuccessRate(RankupBonusType type, int range);

 private:
  ManageRankUpBonusData ReadRow(const Row& row) override;
};
