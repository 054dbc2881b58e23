#pragma once

#include "cards/AddStatData.h"
#include "match/core/MatchTypes.h"
#include "team/synergy/SynergyIDs.h"

class MyPlayerBase;
class PlayerBase;
class StaffBase;

namespace Match {

/// A user's state and standing in a live match.
struct UserInfo {
  MatchPlayerStatus userStatus = MatchPlayerStatus::Disconnect;
  int nowRanking = 0, nowRankingPoint = 0;
  /// Wins in a row.
  int nowSuccessive = 0;
  int prevRanking = 0;
};

/// A team as it enters a match: who it is and the cards it plays with.
class TeamInfo {
 public:
  using Cards = std::vector<Ptr<PlayerBase>>;

  static constexpr int batterCount = 15, pitcherCount = 11;
  /// In `teamAbilityIDs`, after the three shaped badges.
  static constexpr int kDeckSlot = 3, kEnchantSlot = 4;

  bool isUserTeam() const { return bPlay; }
  int uniformID() const { return fieldType == FieldType::Home ? homeUniformID : awayUniformID; }
  int teamPower() const { return pitcherPower + batterPower; }

  /// The players, then the cards of the user-created ones.
  Cards cards() const;
  /// By unique id for a user-created player, else by player id.
  Ptr<PlayerBase> FindPlayer(int playerID) const;
  Ptr<PlayerBase> GetLineupBatter(int index) const;
  Ptr<PlayerBase> GetLineupPitcher(int index) const;
  // One entry for each slot, empty ones too.
  Cards GetLineupBatters() const;
  Cards GetLineupPitchers() const;
  int GetLineupTotalOverall(bool bPitcher) const;
  int GetLineupTotalOverall() const { return (GetLineupTotalOverall(true) + GetLineupTotalOverall(false)) / 2; }

  Ptr<PlayerBase> startPitcher() const { return GetLineupPitcher(starter); }
  /// His unique id.
  int startPitcherID() const;
  bool startIsMyPlayer() const;

  const auto& GetStaffs() const { return staffs; }
  Ptr<StaffBase> GetStaffManager() const { return staffs[0]; }
  Ptr<StaffBase> GetStaffPitcherCoach() const { return staffs[1]; }
  Ptr<StaffBase> GetStaffBatterCoach() const { return staffs[2]; }

  /// This user plays the team.
  bool bPlay = false;
  /// Its key among the teams of the match.
  int userCode = 0;
  UserInfo userInfo;
  FieldType fieldType = FieldType::Away;
  std::string teamName;
  int teamID = 0, teamNo = 0;
  /// Entries may be empty.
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
