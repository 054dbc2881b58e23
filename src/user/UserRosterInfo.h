#pragma once

#include "user/UserRosterList.h"

/// Who another user is, and that user's rosters.
class UserRosterInfo : public UserRosterList {
 public:
  bool Initialize();
  void Destroy() { Cleanup(); }
  bool isValid() const { return rosterCount() > 0; }

  // Each is empty for a roster that the user does not have; see `Roster` for `starter`.
  Ptr<PlayerBase> GetLineupPitcher(int rosterNo, int uID) const;
  Ptr<PlayerBase> GetLineupBatter(int rosterNo, int uID) const;
  Ptr<PlayerBase> GetLineupBatter(int rosterNo, int uID, int starter) const;
  Ptr<PlayerBase> GetLineupPitcherByIndex(int rosterNo, int index) const;
  Ptr<PlayerBase> GetLineupBatterByIndex(int rosterNo, int index) const;
  Ptr<PlayerBase> GetLineupBatterByIndex(int rosterNo, int index, int starter) const;
  Roster::Cards GetLineupPitchers(int rosterNo) const;
  Roster::Cards GetLineupBatters(int rosterNo) const;
  Roster::Cards GetLineupBatters(int rosterNo, int starter) const;
  /// The pitchers, then the batters.
  Roster::Cards GetLineupPlayer(int rosterNo) const;

  int userIndex = 0;
  std::string userName;
  int userTeamNo = 0, userNation = 0, userDivision = 0;
};
