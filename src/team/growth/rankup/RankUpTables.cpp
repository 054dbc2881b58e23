#include "team/growth/rankup/RankUpTables.h"

TABLE(ManageRankUpStepTBL)
TABLE(ManageRankUpBonusTBL)

ManageRankUpStepData ManageRankUpStepTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Byte(1), row.Int(2), row.Byte(3), row.Int(4)};
}

ManageRankUpBonusData ManageRankUpBonusTBL::ReadRow(const Row& row) {
  return {row.Enum<RankupBonusType>(0), row.Int(1), row.Int(2), row.Int(3)};
}

int ManageRankUpBonusTBL::GetRankUpBonusSuccessRate(RankupBonusType type, int range) {
  const auto* band = FindRow(
      [&](const auto& row) { return row.rankupBonusType == type && row.rangeMin <= range && range <= row.rangeMax; });
  return band ? band->bonusSuccessRate : 0;
}
