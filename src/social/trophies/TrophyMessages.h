#pragma once

#include "net/Result.h"
#include "social/trophies/TrophyRoomManager.h"

class PacketRead;

namespace Net::GProtocol {

/// Asks for the user's rank and total in each of their trophies.
Result OnSend_R_TROPHY_INFO();
Result OnRecv_A_TROPHY_INFO(PacketRead& in);

Result OnSend_R_TROPHY_RANKING_LIST(int trophyUID);
Result OnRecv_A_TROPHY_RANKING_LIST(PacketRead& in, int& trophyUID,
                                    std::vector<Trophy::TrophyRoomRankData>& lstRankData);

}  // namespace Net::GProtocol
