#pragma once

#include "net/Result.h"
#include "user/items/ItemUnit.h"

class PacketRead;

// The list of today's missions, and the claims of their rewards. The answers to claims update the user's money.
namespace Net::GProtocol {

Result OnSend_R_DAILY_MISSION_INFO();
Result OnRecv_A_DAILY_MISSION_INFO(PacketRead& in);
/// Claims these rewards. One message has room for 255; the others are left for another claim.
Result OnSend_R_DAILY_MISSION_REWARD(const std::vector<int>& nMissionUID);
/// Returns the ids of the missions that were rewarded.
Result OnRecv_A_DAILY_MISSION_REWARD(PacketRead& in, std::vector<int>& dailyMission);
Result OnSend_R_DAILY_MISSION_EVENT_REWARD();
Result OnRecv_A_DAILY_MISSION_EVENT_REWARD(PacketRead& in, ItemUnit& item);

}  // namespace Net::GProtocol
