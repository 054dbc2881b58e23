#pragma once

#include "net/Result.h"
#include "team/recruit/pieces/PieceGrade.h"

class PacketRead;

// Messages to take cards apart into pieces, and to trade pieces for rewards. Each reward is a target: the user puts
// pieces into it until it is full, and then claims it. The items that the user receives come in separate messages.
namespace Net::GProtocol {

Result OnSend_R_TEAMCARD_DISMANTLE(int uniqueID);
/// `piece` is what the card has given.
Result OnRecv_A_TEAMCARD_DISMANTLE(PacketRead& in, PieceCounts& piece);

Result OnSend_R_TEAMCARD_DISMANTLE_EXCHANGE_INFO();
Result OnRecv_A_TEAMCARD_DISMANTLE_EXCHANGE_INFO(PacketRead& in);

Result OnSend_R_TEAMCARD_DISMANTLE_INSERT(int uniqueID, const PieceCounts& piece);
/// `piece` is what was put into the target, and `itemName` the name of the target's reward.
Result OnRecv_A_TEAMCARD_DISMANTLE_INSERT(PacketRead& in, PieceCounts& piece, std::string& itemName);

Result OnSend_R_TEAMCARD_DISMANTLE_EXCHANGE_REWARD(int uniqueID);
Result OnRecv_A_TEAMCARD_DISMANTLE_EXCHANGE_REWARD(PacketRead& in);

}  // namespace Net::GProtocol
