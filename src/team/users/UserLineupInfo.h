#pragma once

class ILineupInfo;
class RosterManager;

/// A user's lineups for display, one for each roster.
class UserLineupInfo {
 public:
  UserLineupInfo(int userIndex, std::string userName) : userIndex(userIndex), userName(std::move(userName)) {}
  /// Returns the signed-in user's lineups, made of copies of their cards; `userIndex` is 0.
  static Ptr<UserLineupInfo> GetMyLineupInfo(const std::string& name, int teamNo, const RosterManager& rosterMgr);

  int lineupCount() const { return Count(lineupList); }
  /// Adds a lineup; with `isOverwrite` it replaces the one of the same roster. False if nothing was added.
  bool AddTeamLineup(Ptr<ILineupInfo> lineup, bool isOverwrite);
  Ptr<ILineupInfo> GetTeamLineup(int roster) const;
  bool RemoveLineup(int roster);

  int userIndex;
  std::string userName;
  std::vector<Ptr<ILineupInfo>> lineupList;
};
