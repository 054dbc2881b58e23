#pragma once

#include "net/Result.h"
#include "user/trophies/TrophyRoomManager.h"

class PacketRead;

namespace Net::GProtocol {

/// Asks how many of each trophy the user has won, and how that number ranks among all users.
Result OnSend_R_TROPHY_INFO();
Result OnRecv_A_TROPHY_INFO(PacketRead& in);

Result OnSend_R_TROPHY_RANKING_LIST(int trophyUID);
Result OnRecv_A_TROPHY_RANKING_LIST(PacketRead& in, int& trophyUID,
                                    std::vector<Trophy::TrophyRoomRankData>& lstRankData);

}  // namespace Net::GProtocol
