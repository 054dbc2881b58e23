#include "social/missions/MissionMessages.h"

#include "net/Request.h"
#include "platform/publisher/VaspManager.h"
#include "user/Balances.h"
#include "user/notices/NoticeUtility.h"

namespace Net::GProtocol {

Result OnRecv_E_COMEBACK_MISSION_CHECK(PacketRead& in, int& count) {
  count = in.ReadInt32();
  Manage::Utility::CheckNoticeMark_NewDailyMission(count);
  return Result::OK;
}

Result OnRecv_E_DAILY_MISSION_CHECK(PacketRead& in, int& missionID) {
  missionID = in.ReadInt32();
  Manage::Utility::CheckCondition(NoticeType::DailyMission, 1);
  return missionID < 1 ? Result::Missing : Result::OK;
}

Result OnRecv_E_CLUB_MISSION_CHECK(PacketRead& in, int& missionID) {
  missionID = in.ReadInt32();
  return missionID < 1 ? Result::Missing : Result::OK;
}

Result OnRecv_E_ACHIEVEMENT_CHECK(PacketRead& in, AchievementCheckInfo& checkInfo) {
  checkInfo = {in.ReadInt32(), in.ReadInt32(), in.ReadByte()};
  return Result::OK;
}

Result OnSend_R_COMEBACK_MISSION_REWARD() {
  return Request(PROTOCOL_TYPE::R_COMEBACKMISSION_REWARD, UserBase::Inst().newDailyData.mission_Current);
}

Result OnRecv_A_COMEBACK_MISSION_REWARD(PacketRead& in, int& nItemUID, int& nItemCount, uint8_t& btIsCardItem) {
  if (Result result = Answer(PROTOCOL_TYPE::R_COMEBACKMISSION_REWARD, in); !result.isOK()) return result;
  in.Into(nItemUID, nItemCount);
  auto balances = Balances::Read(in);
  uint8_t current, rewarded;
  int cleared;
  in.Into(current, cleared, rewarded, btIsCardItem);

  Manage::Utility::CheckNoticeMark_NewDailyMission(0);
  balances.Apply();
  UserBase::Inst().newDailyData.RefreshMission(current, cleared, rewarded);
  if (rewarded == 7) VaspManager::SendAnalyticsEvent("Return_D7MissionReward");
  if (rewarded == 14) VaspManager::SendAnalyticsEvent("Return_D14MissionReward");
  return Result::OK;
}

Result OnSend_R_COMEBACK_USER_INFO() { return Request(PROTOCOL_TYPE::R_COMEBACK_USER_INFO); }

Result OnRecv_A_COMEBACK_USER_INFO(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_COMEBACK_USER_INFO, in); !result.isOK()) return result;
  uint8_t userCase, giftsTaken, rewardsTaken, current;
  int cleared, seconds;
  in.Into(userCase, giftsTaken, cleared, rewardsTaken, current, seconds);
  NewDailyData& programme = UserBase::Inst().newDailyData;
  programme.Apply(userCase, seconds, giftsTaken, cleared, rewardsTaken, current, programme.term);
  return Result::OK;
}

}  // namespace Net::GProtocol
