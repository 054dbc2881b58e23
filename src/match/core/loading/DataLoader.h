#pragma once

#include "cards/AddStatData.h"
#include "cards/rosters/SynergyIDs.h"
#include "cards/rosters/xPlayerData.h"
#include "match/core/SetInfo.h"

namespace Match {

class DataManager;

/// One team's set-up as the server describes it.
struct xTeamLoadData {
  int userID = 0, teamID = 0;
  /// Empty if the team has the name of its club.
  std::string teamName;
  bool isUserTeam = false;
  int countryCode = 0;
  Synergy::IDs synergyIDs;
  /// A team wears its club's uniform in away games if `awayUniformID` is below 1, and likewise at home.
  int teamUniformID = 0, awayUniformID = 0, homeUniformID = 0;
  int starter = 0;
  std::vector<xPlayerData> players;
  std::vector<xMyPlayerData> myPlayers;
  std::array<int, 5> teamAbilityIDs{};
  int pitcherPower = 0, batterPower = 0;
  std::vector<AddStatData> lstAbilityBonusStat;
  std::vector<xStaffData> staffs;
};

/// The set-up of a match as the server describes it.
struct DataLoader {
  /// Sets up a new match in `dataMgr`. Returns false, and logs the reason, if a team cannot be built.
  bool ApplyMatchData(DataManager& dataMgr) const;

  /// Only `gameMaxInning` and `startInningType` do not come from the server.
  SetInfo rules{.finishInningType = InningType::Bottom, .isWithDH = true};
  xTeamLoadData awayTeamData, homeTeamData;
};

}  // namespace Match
