/*
 * Finds the grade for a team's power in ranges that are kept per type.
 */
#include "team/roster/ManagePowerRankingTBL.h"

TABLE(ManagePowerRankingTBL)

PowerRankingData ManagePowerRankingTBL::ReadRow(const Row& row) {
  return {.type = row.Enum<PowerRankingType>(0),
          .min = row.Int(1),
          .max = row.Int(2),
          .grade = row.Enum<PowerRankingGrade>(3)};
}

const PowerRankingData* ManagePowerRankingTBL::GetData(PowerRankingType type, PowerRankingGrade grade) {
  return FindRow([&](const auto& band) { return band.type == type && band.grade == grade; });
}

PowerRankingGrade ManagePowerRankingTBL::GetGrade(PowerRankingType type, int power) {
  auto* found = FindRow([&](const auto& band) { return band.type == type && band.IsGrade(power); });
  if (found) return found->grade;
  auto bands = FindRows(&PowerRankingData::type, type);
  auto top = std::ranges::max_element(bands, {}, &PowerRankingData::max);
  // If the highest range ends at 500, a power of 600 gets its grade. A power below the ranges or
  // in a gap gets `D`, as does any power for a type without rows.
  return top != bands.end() && power > (*top)->max ? (*top)->grade : PowerRankingGrade::D;
}
