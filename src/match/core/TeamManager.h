/*
 * Holds the teams of a match and finds them by user code, side or whether the user plays them. The
 * lookups share `Find`, which returns the first match in list order, or null if there is none.
 */
#pragma once

#include "cards/rosters/TeamInfo.h"

namespace Match {

/// The teams that a mode has set up for its match.
class TeamManager {
 public:
  bool Initialize();
  void Destroy() { Cleanup(); }
  void Cleanup() { gameTeams.clear(); }

  /// Adds a team, or replaces the one with the same user code.
  void AddTeam(Ptr<TeamInfo> team);
  void RemoveTeam(int userCode);

  Ptr<TeamInfo> GetTeam(int userCode) const { return Find(&TeamInfo::userCode, userCode); }
  Ptr<TeamInfo> GetTeam(FieldType type) const { return Find(&TeamInfo::fieldType, type); }
  Ptr<TeamInfo> GetUserTeam() const { return Find(&TeamInfo::bPlay, true); }
  // If several teams are not the user's, this is the first of them.
  Ptr<TeamInfo> GetAITeam() const { return Find(&TeamInfo::bPlay, false); }
  Ptr<TeamInfo> awayTeam() const { return GetTeam(FieldType::Away); }
  Ptr<TeamInfo> homeTeam() const { return GetTeam(FieldType::Home); }
  // 0 stands for a missing team.
  int awayTeamID() const { return awayTeam() ? awayTeam()->teamID : 0; }
  int homeTeamID() const { return homeTeam() ? homeTeam()->teamID : 0; }
  bool IsUserTeam(int teamID) const { return GetUserTeam() && GetUserTeam()->teamID == teamID; }
  int teamCount() const { return Count(gameTeams); }

  std::vector<Ptr<TeamInfo>> gameTeams;

 private:
  // Compares the member that `field` points to. It dereferences every entry, which relies on
  // `AddTeam` turning null away.
  template <class T>
  Ptr<TeamInfo> Find(T TeamInfo::* field, T value) const {
    auto* team = FindIf(gameTeams, [&](const Ptr<TeamInfo>& each) { return (*each).*field == value; });
    return team ? *team : nullptr;
  }
};

}  // namespace Match
