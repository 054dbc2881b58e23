#include "social/club/progress/ClubMissionMessages.h"

#include "gamelog/LogSystem.h"
#include "net/Request.h"
#include "social/club/progress/ClubTotals.h"
#include "social/missions/tables/MissionClubData.h"
#include "user/Balances.h"
#include "user/items/ItemLists.h"

namespace Net::GProtocol {
namespace {

Result Claim(PROTOCOL_TYPE request, const std::vector<int>& uIDs) {
  auto first = std::span(uIDs).first(std::min<size_t>(uIDs.size(), UINT8_MAX));
  return Request(request, Counted<uint8_t>(first));
}

/// How the answer to a claim begins, both for daily and for weekly missions.
struct Granted {
  explicit Granted(PacketRead& in) {
    for (int uID : in.ReadIDs()) {
      Club::MissionData mission{.uID = uID};
      if (mission.Setting()) missions.push_back(mission);
    }
    in.Into(clubExp, clubPoint);
  }

  std::vector<ItemUnit> rewards() const {
    std::vector<ItemUnit> rewards;
    for (const Club::MissionData& mission : missions) {
      rewards.push_back({mission.data->expUID, mission.data->expCount});
      rewards.push_back({mission.data->rewardUID, mission.data->rewardCount});
    }
    return rewards;
  }

  void TellLog(const ClubTotals& totals) const {
    for (const Club::MissionData& mission : missions) {
      Log::LogSystem::OnSend_ClubMission_Log(ClubManager::Inst().clubBase().clubKey, mission.uID, clubPoint,
                                             mission.data->expCount, totals.clubPoint, totals.clubExp);
    }
  }

  std::vector<Club::MissionData> missions;
  int clubExp = 0, clubPoint = 0;
};

}  // namespace

Result OnSend_R_CLUB_MISSION_INFO() { return Request(PROTOCOL_TYPE::R_CLUB_MISSION_INFO); }

Result OnRecv_A_CLUB_MISSION_INFO(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_MISSION_INFO, in); !result.isOK()) return result;
  int daySeconds = in.ReadInt32(), weekSeconds = in.ReadInt32();
  auto daily = in.ReadList(
      [&] { return Club::MissionData{.uID = in.ReadInt32(), .condition = in.ReadByte(), .btRecv = in.ReadByte()}; });
  auto weekly = in.ReadList(
      [&] { return Club::MissionData{.uID = in.ReadInt32(), .condition = in.ReadInt32(), .btRecv = in.ReadByte()}; });

  Club::Mission& missions = ClubManager::Inst().mission;
  missions.dayTimer.Active(daySeconds);
  missions.weeklyTimer.Active(weekSeconds);
  missions.SetDaily(std::move(daily));
  missions.SetWeekly(std::move(weekly));
  return Result::OK;
}

Result OnSend_N_CLUB_DAILY_UPDATE() { return Notify(PROTOCOL_TYPE::N_CLUB_DAILY_UPDATE); }

Result OnSend_R_CLUB_MISSION_REWARD(const std::vector<int>& dailyUIDs) {
  return Claim(PROTOCOL_TYPE::R_CLUB_MISSION_REWARD, dailyUIDs);
}

Result OnSend_R_CLUB_WEEKLY_MISSION_REWARD(const std::vector<int>& weeklyUIDs) {
  return Claim(PROTOCOL_TYPE::R_CLUB_WEEKLY_MISSION_REWARD, weeklyUIDs);
}

Result OnResv_A_CLUB_MISSION_REWARD(PacketRead& in, std::vector<ItemUnit>& rewards) {
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_MISSION_REWARD, in); !result.isOK()) return result;
  Granted granted(in);
  for (int unused = 0; unused < 3; ++unused) in.ReadInt32();
  ClubTotals totals = ClubTotals::Read(in);
  Balances balances = Balances::Read(in);
  ReadItemUnits(in);
  totals.Apply();
  balances.Apply();
  granted.TellLog(totals);
  rewards = granted.rewards();
  return Result::OK;
}

Result OnResv_A_CLUB_WEEKLY_MISSION_REWARD(PacketRead& in, std::vector<ItemUnit>& rewards) {
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_WEEKLY_MISSION_REWARD, in); !result.isOK()) return result;
  Granted granted(in);
  ClubTotals totals = ClubTotals::Read(in);
  ReadItemUnits(in);
  totals.Apply();
  UserBase::Inst().InitPrevExchange();
  granted.TellLog(totals);
  rewards = granted.rewards();
  return Result::OK;
}

}  // namespace Net::GProtocol
