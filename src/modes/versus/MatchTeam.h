#pragma once

class PlayerBase;

namespace Versus {

/// One side of a friendly match's room.
// Partial: only what the login, the main menu and the card screens need.
struct MatchTeam {
  int userKey = 0, userDevision = 0, teamID = 0;
  std::string teamName;
  int vsRanking = 0, roster = 0, teamUniformID = 0;
  /// The starting pitcher's slot and card.
  int starter = 0;
  Ptr<PlayerBase> pitcher;
  /// The user's own side.
  bool isPlayTeam = false;
  int nation = 0;
  std::array<int, 5> teamAbilityIDs{};
};

struct MatchInfo {
  MatchTeam awayTeam, homeTeam;
};

}  // namespace Versus
