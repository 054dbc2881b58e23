/*
 * Builds the two teams of a new match from the server's description and hands them to the data
 * manager. `ApplyMatchData` initializes the manager, puts the rules in place and then builds the
 * away team before the home team. Each team is looked up in the club tables, filled with players
 * and staff, given its bonuses, and added only if it has a starting pitcher. The first failure
 * ends the work, so the away team may already have been added when the home team fails.
 */
#include "match/core/loading/DataLoader.h"

#include "cards/equipment/UniformUtility.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffUtility.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "league/tables/TeamListTBL.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "team/badges/TeamAbilityUtility.h"

namespace Match {
namespace {

void BuildLineup(TeamInfo& team, const xTeamLoadData& data) {
  for (const xPlayerData& player : data.players) team.players.push_back(player.BuildPlayer());
  for (const xMyPlayerData& player : data.myPlayers) team.myPlayers.push_back(player.BuildPlayer());
}

void BuildLineupStaff(TeamInfo& team, const xTeamLoadData& data) {
  for (const xStaffData& member : data.staffs) {
    Ptr<StaffBase> staff = member.BuildStaff();
    // Posts are counted from the manager at 0. A member who cannot be built gets -1, which
    // `HasIndex` rejects; a second member for the same post replaces the first.
    int post = staff ? ToInt(staff->staffPosition()) - ToInt(Staff::Position::Manager) : -1;
    if (HasIndex(team.staffs, post)) team.staffs[post] = staff;
  }
}

bool ApplyTeamData(DataManager& dataMgr, const xTeamLoadData& data, FieldType side) {
  const TeamListData* club = Manage::Utility::GetTeamListData(data.teamID);
  const TeamGroupData* group = club ? Manage::Utility::GetTeamGroupData(club->teamNo) : nullptr;
  if (!club) Log::Error("[LOADER] team({0}) list table find failed!", data.teamID);
  if (club && !group) Log::Error("[LOADER] team({0}) group({1}) table find failed!", data.teamID, club->teamNo);
  // `group` is also null when the club is missing, so this one test covers both errors.
  if (!group) return false;

  auto team = MakePtr<TeamInfo>(TeamInfo{
      .bPlay = data.isUserTeam,
      .userCode = data.userID,
      .fieldType = side,
      .teamName = data.teamName.empty() ? Text(StringId{group->teamNameFullNo}).str() : data.teamName,
      .teamID = data.teamID,
      .teamNo = group->teamGroupNo,
      .starter = data.starter,
      .synergyIDs = data.synergyIDs,
      .teamUniformID = data.teamUniformID,
      .awayUniformID = data.awayUniformID > 0 ? data.awayUniformID : club->awayUniform(),
      .homeUniformID = data.homeUniformID > 0 ? data.homeUniformID : club->homeUniform(),
      .countryCode = data.countryCode,
      .teamAbilityIDs = data.teamAbilityIDs,
      .pitcherPower = data.pitcherPower,
      .batterPower = data.batterPower,
      .lstAbilityBonusStat = data.lstAbilityBonusStat,
  });
  BuildLineup(*team, data);
  BuildLineupStaff(*team, data);
  // The bonuses are applied to a team that already holds its players and staff, so these calls
  // must stay after the two builders.
  Manage::Utility::SetUniformBuff(*team);
  TeamAbility::Utility::ApplyTeamAbility(*team);
  Staff::StaffUtility::ApplyStaff(*team);
  // Tested before `AddTeam`, so that a team without a starter never reaches the team manager.
  if (!team->startPitcher()) {
    Log::Error("[LOADER] {0} team({1}) starter({2}) isn't exists!", side, data.teamID, data.starter);
    return false;
  }
  dataMgr.teamMgr->AddTeam(team);
  return true;
}

}  // namespace

bool DataLoader::ApplyMatchData(DataManager& dataMgr) const {
  dataMgr.Initialize();
  // Assigning `rules` overwrites the whole struct, so the settings left by `Initialize` are kept
  // aside and the two fields that are not the server's are put back.
  SetInfo own = std::exchange(dataMgr.setInfo, rules);
  dataMgr.setInfo.gameMaxInning = own.gameMaxInning;
  dataMgr.setInfo.startInningType = own.startInningType;

  for (FieldType side : {FieldType::Away, FieldType::Home}) {
    const xTeamLoadData& data = side == FieldType::Away ? awayTeamData : homeTeamData;
    if (ApplyTeamData(dataMgr, data, side)) continue;
    Log::Error("[LOADER] {0} team({1}) loading failed!", side, data.userID);
    return false;
  }
  return true;
}

}  // namespace Match
