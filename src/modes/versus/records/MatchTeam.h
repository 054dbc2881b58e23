#pragma once

class PlayerBase;

namespace Versus {

/// One side of a friendly match's room.
struct MatchTeam {
  int userKey = 0, userDevision = 0, teamID = 0;
  std::string teamName;
  int vsRanking = 0, roster = 0, teamUniformID = 0;
  /// The starting pitcher: his slot in the rotation, and his card.
  int starter = 0;
  Ptr<PlayerBase> pitcher;
  /// True for the side of the user at this device.
  bool isPlayTeam = false;
  int nation = 0;
  std::array<int, 5> teamAbilityIDs{};
};

/// The room of a friendly match.
struct MatchInfo {
  /// Null when neither side is that team.
  const MatchTeam* GetMatchTeam(int teamID) const {
    return awayTeam.teamID == teamID ? &awayTeam : homeTeam.teamID == teamID ? &homeTeam : nullptr;
  }
  bool isHost() const { return !awayTeam.isPlayTeam; }
  const MatchTeam& ownTeam() const { return isHost() ? homeTeam : awayTeam; }

  MatchTeam awayTeam, homeTeam;
};

}  // namespace Versus
