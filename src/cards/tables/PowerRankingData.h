#pragma once

GAME_ENUM(PowerRankingType, int, All = 1, Batter = 11, Pitcher = 21)
GAME_ENUM(PowerRankingGrade, int, D = 1, D_Plus, C, C_Plus, B, B_Plus, A, A_Plus, S, S_Plus, SS, SS_Plus, SSS)

/// A range of team power and the grade it earns.
struct PowerRankingData {
  PowerRankingType type = PowerRankingType::All;
  int min = 0, max = 0;
  PowerRankingGrade grade = PowerRankingGrade::D;

  bool IsGrade(int power) const { return min <= power && power <= max; }
};
