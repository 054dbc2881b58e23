#pragma once

class UserLineupInfo;
class UserRosterInfo;
class UserVsRankInfo;

/// What is known of another user's team; any part may be absent.
class UserTeamInfo {
 public:
  // Each puts a team together and caches it in place of the user's earlier one. Null if a part is missing or the parts
  // belong to two users.
  static Ptr<UserTeamInfo> Make(Ptr<UserRosterInfo> roster, Ptr<UserVsRankInfo> rank);
  static Ptr<UserTeamInfo> Make(Ptr<UserRosterInfo> roster);
  static Ptr<UserTeamInfo> Make(Ptr<UserLineupInfo> lineup, Ptr<UserVsRankInfo> rank);
  static Ptr<UserTeamInfo> Find(int userIndex);
  static void Clear();

  // These come from the roster record, or else from the lineup record, which has no division.
  int userIndex() const;
  std::string userName() const;
  int userDivision() const;

  Ptr<UserLineupInfo> lineupInfo;
  Ptr<UserVsRankInfo> vsRankInfo;
  Ptr<UserRosterInfo> rosterInfo;
};
