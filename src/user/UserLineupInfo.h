#pragma once

class ILineupInfo;
class RosterManager;

/// A user's lineups for display, one for each roster.
class UserLineupInfo {
 public:
  UserLineupInfo(int userIndex, std::string userName) : userIndex(userIndex), userName(std::move(userName)) {}
  /// Copies of the signed-in user's cards, with user index 0.
  static Ptr<UserLineupInfo> GetMyLineupInfo(const std::string& name, int teamNo, const RosterManager& rosterMgr);

  int lineupCount() const { return Count(lineupList); }
  /// Appends; false for none, and when the roster has a lineup that may not be overwritten.
  bool AddTeamLineup(Ptr<ILineupInfo> lineup, bool isOverwrite);
  Ptr<ILineupInfo> GetTeamLineup(int roster) const;
  bool RemoveLineup(int roster);

  int userIndex;
  std::string userName;
  std::vector<Ptr<ILineupInfo>> lineupList;
};
