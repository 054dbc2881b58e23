#pragma once

namespace Season {

/// The game is built in several editions, each for one baseball league (see `Config::ProjectType`). This says how many
/// teams such a league has, and how its standings are grouped.
struct IConfig {
  int maxTeamCount, maxLeagueCount, maxRankCount, maxRankGroup;
  /// Teams are ranked within their division rather than within their league.
  bool isDivisionRank;
};

inline constexpr IConfig Config_QSL{30, 2, 5, 6, true}, Config_RJV{10, 1, 10, 1, false}, Config_WSX{12, 2, 6, 2, true},
    Config_DHUZ{8, 1, 8, 1, false}, DefaultConfig{30, 1, 30, 1, false};

}  // namespace Season
