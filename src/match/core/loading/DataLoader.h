#pragma once

#include "cards/AddStatData.h"
#include "match/core/SetInfo.h"
#include "match/core/loading/xPlayerData.h"
#include "team/synergy/SynergyIDs.h"

namespace Match {

class DataManager;

/// One team's set-up as the server describes it.
struct xTeamLoadData {
  int userID = 0, teamID = 0;
  /// Empty for the club's own.
  std::string teamName;
  bool isUserTeam = false;
  int countryCode = 0;
  Synergy::IDs synergyIDs;
  /// The last two are below 1 for the club's own.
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
  /// Fills the record anew; false, with the reason logged, when a team cannot be built.
  bool ApplyMatchData(DataManager& dataMgr) const;

  /// The limit of the extra innings and the first half are not the server's to set.
  SetInfo rules{.finishInningType = InningType::Bottom, .isWithDH = true};
  xTeamLoadData awayTeamData, homeTeamData;
};

}  // namespace Match
