#pragma once

/// The statistics whose leaders earn awards: the pitchers', then the batters'.
GAME_ENUM(SeasonPitcherAwardType, int, None = -1, P_Win, P_ERA, P_PStrikeOut, P_Inning, P_Hold, P_Save, P_WHIP, P_MAX)
GAME_ENUM(SeasonBatterAwardType, int, None = -1, B_AVG, B_HIT, B_Homerun, B_StealSuccess, B_RBI, B_Runs, B_SLG, B_OBP,
          B_MAX)

namespace Season {

GAME_ENUM(PlayerAwardType, int, None, Golden_P, Golden_C, Golden_1B, Golden_2B, Golden_3B, Golden_SS, Golden_LF,
          Golden_CF, Golden_RF, Golden_DH, Best_Pitcher = 26, Best_Batter, Season_MVP, Series_MVP, Best_CP, MaxType)

constexpr bool IsGoldenGlove(PlayerAwardType type) {
  return type >= PlayerAwardType::Golden_P && type <= PlayerAwardType::Golden_DH;
}

/// The groups of players who compete for an award.
GAME_ENUM(GroupKey, int, All, Pitchers, Batters, Closers)

}  // namespace Season
