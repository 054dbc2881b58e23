#pragma once

#include "economy/items/ItemUnit.h"
#include "net/Result.h"

class PacketRead;

// The list of today's missions, and the claims of their rewards. The answers apply the money.
namespace Net::GProtocol {

Result OnSend_R_DAILY_MISSION_INFO();
Result OnRecv_A_DAILY_MISSION_INFO(PacketRead& in);
/// Claims these rewards; what exceeds one message is left for another claim.
Result OnSend_R_DAILY_MISSION_REWARD(const std::vector<int>& nMissionUID);
/// Returns the ids of the missions that were rewarded.
Result OnRecv_A_DAILY_MISSION_REWARD(PacketRead& in, std::vector<int>& dailyMission);
Result OnSend_R_DAILY_MISSION_EVENT_REWARD();
Result OnRecv_A_DAILY_MISSION_EVENT_REWARD(PacketRead& in, ItemUnit& item);

}  // namespace Net::GProtocol
