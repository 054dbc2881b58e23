#include "social/missions/daily/DailyMissionMessages.h"

#include "net/Request.h"
#include "social/missions/daily/MissionDailyManager.h"
#include "user/Balances.h"
#include "user/items/ItemLists.h"

namespace Net::GProtocol {
namespace {

MissionDailyManager& missionDailyMgr() { return MissionDailyManager::Inst(); }

}  // namespace

Result OnSend_R_DAILY_MISSION_INFO() { return Request(PROTOCOL_TYPE::R_DAILY_MISSION_INFO); }

Result OnRecv_A_DAILY_MISSION_INFO(PacketRead& in) {
  struct Entry {
    int uid, count;
    bool isReceived;
  };
  Answered(PROTOCOL_TYPE::R_DAILY_MISSION_INFO);
  in.ReadByte();
  auto entries =
      in.ReadList([&] { return Entry{.uid = in.ReadInt32(), .count = in.ReadByte(), .isReceived = in.ReadBoolean()}; });
  MissionDailyEventData event;
  event.bIsEvent = in.ReadBoolean();
  event.nMaxCount = in.ReadByte();
  event.nCurCount = in.ReadByte();
  in.Into(event.nEventItemUID, event.nEventItemCount);

  missionDailyMgr().ResetMissionDaily();
  for (const Entry& entry : entries) missionDailyMgr().ApplyDailyMission(entry.uid, entry.count, entry.isReceived);
  missionDailyMgr().SortDailyMission();
  missionDailyMgr().m_EventmissionData = event;
  return Result::OK;
}

Result OnSend_R_DAILY_MISSION_REWARD(const std::vector<int>& nMissionUID) {
  auto first = std::span(nMissionUID).first(std::min<size_t>(nMissionUID.size(), UINT8_MAX));
  return Request(PROTOCOL_TYPE::R_DAILY_MISSION_REWARD, Counted<uint8_t>(first));
}

Result OnRecv_A_DAILY_MISSION_REWARD(PacketRead& in, std::vector<int>& dailyMission) {
  if (Result result = Answer(PROTOCOL_TYPE::R_DAILY_MISSION_REWARD, in); !result.isOK()) return result;
  dailyMission = in.ReadIDs();
  // Skips the rewards, because the client's table has them, too.
  ReadItemUnits(in);
  bool isEvent = in.ReadBoolean();
  int eventCount = in.ReadByte();
  Balances balances = Balances::Read(in);

  std::erase_if(dailyMission, [](int uid) { return !missionDailyMgr().CompleteDailyMission(uid); });
  missionDailyMgr().CheckFinishMission();
  missionDailyMgr().SortDailyMission();
  missionDailyMgr().m_EventmissionData.bIsEvent = isEvent;
  missionDailyMgr().m_EventmissionData.nCurCount = eventCount;
  balances.Apply();
  return Result::OK;
}

Result OnSend_R_DAILY_MISSION_EVENT_REWARD() { return Request(PROTOCOL_TYPE::R_DAILY_MISSION_EVENT_REWARD); }

Result OnRecv_A_DAILY_MISSION_EVENT_REWARD(PacketRead& in, ItemUnit& item) {
  if (Result result = Answer(PROTOCOL_TYPE::R_DAILY_MISSION_EVENT_REWARD, in); !result.isOK()) return result;
  item = {in.ReadInt32(), in.ReadInt32()};
  Balances balances = Balances::Read(in);
  missionDailyMgr().m_EventmissionData.bIsEvent = false;
  balances.Apply();
  return Result::OK;
}

}  // namespace Net::GProtocol
