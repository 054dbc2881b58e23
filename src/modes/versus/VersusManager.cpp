/*
 * Keeps the state of the versus modes: the current mode and status, the season values, an
 * invitation and the match in progress. `Initialize` resets the state through `Destroy` and then
 * takes the match record from `GameData`, so `UpdateUserStatus` may only be called between the
 * two. What belongs to a single mode lies in `vsModeInfo`, and `GetVersusInfo` is the checked way
 * to reach it.
 */
#include "modes/versus/VersusManager.h"

#include "app/frame/AccountManagers.h"
#include "match/core/DataManager.h"
#include "match/core/GameData.h"
#include "match/core/TeamManager.h"
#include "modes/versus/VersusUtility.h"
#include "team/users/UserVsRankInfo.h"

ACCOUNT(VersusManager)

void VersusManager::Initialize() {
  // Has to come first: it sets `matchDataMgr` to null and would otherwise drop the record taken
  // below.
  Destroy();
  matchDataMgr = GameData::RecordOf(Match::GameMode::Versus);
  matchDataMgr->Destroy();
}

void VersusManager::Destroy() {
  status = Versus::eStatus::None;
  curModeType = Versus::eModeType::Max;
  vsDescInfo = {};
  // The array is assigned in place, so a pointer from `GetVersusInfo` stays valid but now sees the
  // fresh values.
  vsModeInfo = NewModes();
  vsInvitation.Break();
  matchStatus = Match::MatchStatus::Max;
  matchDataMgr = nullptr;
  myPlayerPlayPointMgr.ClearPointInfo();
  tempVsRecordScore = versusLevel = 0;
}

auto VersusManager::NewModes() -> Modes {
  using enum Versus::eModeType;
  using enum Versus::eInningType;
  // The order must be that of `eModeType`, because the modes are looked up by their number.
  return {{{Action, Inning3}, {Simulation, Inning9}, {Friendly, Inning1}}};
}

void VersusManager::RegLoad() {
  for (VersusInfo& info : vsModeInfo) info.setInfo.RegLoad();
}

void VersusManager::OnStatus(Versus::eStatus next) {
  Log::Info("[VERSUS] change status ({0} > {1})", status, next);
  status = next;
}

void VersusManager::SetModeType(Versus::eModeType type) {
  Log::Info("[VERSUS] change mode ({0} > {1})", curModeType, type);
  curModeType = type;
}

VersusInfo* VersusManager::GetVersusInfo(Versus::eModeType type) {
  // `Max` has no entry, so `vsCurrent` gives null until a mode has been set.
  if (HasIndex(vsModeInfo, type)) return &At(vsModeInfo, type);
  Log::Info("[VERSUS] eModeType({0}) isn't exsits.", ToInt(type));
  return nullptr;
}

const TeamRecord* VersusManager::GetVersusRecord(Match::PlayType playType) {
  // Play leads to the Action mode and Relay to Simulation. Other play types give `Max` and so
  // null, which means that the records of friendly matches can't be reached here.
  VersusInfo* info = GetVersusInfo(Versus::Utility::GetModeType(playType));
  return info ? info->userRecords.get() : nullptr;
}

Ptr<UserVsRankInfo> VersusManager::GetMyVsRankInfo() {
  auto mine = MakePtr<UserVsRankInfo>(0, "");
  for (Versus::eModeType mode : {Versus::eModeType::Action, Versus::eModeType::Simulation}) {
    // Both modes in the list have an entry, so the pointer can't be null.
    mine->AddModeRankInfo(GetVersusInfo(mode)->rateInfo.Summary(mode), false);
  }
  return mine;
}

void VersusManager::SetVersusDescInfo(uint8_t dayCount, int seasonNo, int seasonExpire, int ticketCnt, int refillTime) {
  vsDescInfo.dayCount = dayCount;
  vsDescInfo.seasonNo = seasonNo;
  vsDescInfo.seasonExpireTime.Active(seasonExpire);
  vsDescInfo.SetTicketCount(ticketCnt, refillTime);
}

void VersusManager::ResetPlayerRecords() {
  for (VersusInfo& info : vsModeInfo) info.ResetPlayerRecords();
}

void VersusManager::SetMatchInfo(uint32_t uMatchID, std::string ip, uint16_t port) {
  matchID = uMatchID;
  matchNetIP = std::move(ip);
  matchNetPort = port;
}

void VersusManager::UpdateUserStatus(int userKey, Match::MatchPlayerStatus userStatus) {
  // A user key without a team is ignored.
  if (Ptr<Match::TeamInfo> team = matchDataMgr->teamMgr->GetTeam(userKey)) team->userInfo.userStatus = userStatus;
}
