#pragma once

#include "net/Result.h"
#include "user/items/ItemUnit.h"

class PacketRead;

// The missions of the user's club, and the claims of their rewards. The answers to claims update what the club and the
// user own, but not the missions, which have to be requested again.
namespace Net::GProtocol {

/// `NotToBeHad` means that the reward was received before, or that the mission is not completed.
enum class ClubMissionRefusal : uint8_t { InNoClub = 1, NotToBeHad };
Result OnSend_R_CLUB_MISSION_INFO();
Result OnRecv_A_CLUB_MISSION_INFO(PacketRead& in);

/// Tells the server that a new day has begun.
Result OnSend_N_CLUB_DAILY_UPDATE();

// These claim rewards. One message has room for 255 missions; the others are left for another claim.
Result OnSend_R_CLUB_MISSION_REWARD(const std::vector<int>& dailyUIDs);
Result OnSend_R_CLUB_WEEKLY_MISSION_REWARD(const std::vector<int>& weeklyUIDs);
// These return what the club and the user have received.
Result OnResv_A_CLUB_MISSION_REWARD(PacketRead& in, std::vector<ItemUnit>& rewards);
Result OnResv_A_CLUB_WEEKLY_MISSION_REWARD(PacketRead& in, std::vector<ItemUnit>& rewards);

}  // namespace Net::GProtocol
