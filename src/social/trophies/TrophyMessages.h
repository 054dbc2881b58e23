#pragma once

#include "net/Result.h"
#include "social/trophies/TrophyRoomManager.h"

class PacketRead;

namespace Net::GProtocol {

/// Asks how many of each trophy the user has won, and for their rank among all users by that number.
Result OnSend_R_TROPHY_INFO();
Result OnRecv_A_TROPHY_INFO(PacketRead& in);

Result OnSend_R_TROPHY_RANKING_LIST(int trophyUID);
Result OnRecv_A_TROPHY_RANKING_LIST(PacketRead& in, int& trophyUID,
                                    std::vector<Trophy::TrophyRoomRankData>& lstRankData);

}  // namespace Net::GProtocol
