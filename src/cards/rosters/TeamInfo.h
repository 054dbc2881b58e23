#pragma once

#include "cards/AddStatData.h"
#include "cards/rosters/SynergyIDs.h"
#include "league/MatchTypes.h"

class MyPlayerBase;
class PlayerBase;
class StaffBase;

namespace Match {

/// A team's user in a match between two phones: their state and their ranking.
struct UserInfo {
  MatchPlayerStatus userStatus = MatchPlayerStatus::Disconnect;
  int nowRanking = 0, nowRankingPoint = 0;
  /// The number of wins in a row.
  int nowSuccessive = 0;
  int prevRanking = 0;
};

/// A team as it enters a match: who it is and the cards it plays with.
class TeamInfo {
 public:
  using Cards = std::vector<Ptr<PlayerBase>>;

  static constexpr int batterCount = 15, pitcherCount = 11;
  /// A team wears up to five badges, which raise its players' stats. The first three in `teamAbilityIDs` were made or
  /// bought. The team's cards have earned the two at these indexes: the team badge and the enchant badge.
  static constexpr int kDeckSlot = 3, kEnchantSlot = 4;

  bool isUserTeam() const { return bPlay; }
  int uniformID() const { return fieldType == FieldType::Home ? homeUniformID : awayUniformID; }
  int teamPower() const { return pitcherPower + batterPower; }

  /// The cards of all players, those of user-created players last.
  Cards cards() const;
  /// `playerID` is the unique id of a user-created player, else the player id.
  Ptr<PlayerBase> FindPlayer(int playerID) const;
  Ptr<PlayerBase> GetLineupBatter(int index) const;
  Ptr<PlayerBase> GetLineupPitcher(int index) const;
  // Both lists have an entry for each slot; it is null for an empty one.
  Cards GetLineupBatters() const;
  Cards GetLineupPitchers() const;
  int GetLineupTotalOverall(bool bPitcher) const;
  int GetLineupTotalOverall() const { return (GetLineupTotalOverall(true) + GetLineupTotalOverall(false)) / 2; }

  Ptr<PlayerBase> startPitcher() const { return GetLineupPitcher(starter); }
  /// The unique id of the starting pitcher.
  int startPitcherID() const;
  bool startIsMyPlayer() const;

  const auto& GetStaffs() const { return staffs; }
  Ptr<StaffBase> GetStaffManager() const { return staffs[0]; }
  Ptr<StaffBase> GetStaffPitcherCoach() const { return staffs[1]; }
  Ptr<StaffBase> GetStaffBatterCoach() const { return staffs[2]; }

  /// True if this is the user's own team.
  bool bPlay = false;
  /// The key by which the match finds this team.
  int userCode = 0;
  UserInfo userInfo;
  FieldType fieldType = FieldType::Away;
  std::string teamName;
  int teamID = 0, teamNo = 0;
  /// Some entries may be null.
  Cards players;
  /// The pitching slot of the starting pitcher.
  int starter = 0;
  Synergy::IDs synergyIDs;
  int teamUniformID = 0, awayUniformID = 0, homeUniformID = 0;
  int countryCode = 0;
  std::array<int, 5> teamAbilityIDs{};
  int pitcherPower = 0, batterPower = 0;
  std::vector<Ptr<MyPlayerBase>> myPlayers;
  std::array<Ptr<StaffBase>, 3> staffs;
  std::vector<AddStatData> lstAbilityBonusStat;
};

}  // namespace Match
