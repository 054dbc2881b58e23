#pragma once

#include "net/Result.h"

class PacketRead;
namespace Net {
struct ScoutPlayerInfo;
}

namespace Net::GProtocol {

/// For what the lobby shows of the market, the scouts and the pieces.
Result OnSend_R_RECRUIT_LOBBY_INFO();
Result OnRecv_A_RECRUIT_LOBBY_INFO(PacketRead& in);

Result OnSend_R_SCOUT_INFO();
Result OnRecv_A_SCOUT_INFO(PacketRead& in);
/// For the report of a scout who is out.
Result OnSend_R_SCOUT_DETAIL_INFO(int scoutKind);
Result OnRecv_A_SCOUT_DETAIL_INFO(PacketRead& in);
/// Sends the chosen scout with the chosen options.
Result OnSend_R_SCOUT_DISPATCH(bool isADReward);
Result OnRecv_A_SCOUT_DISPATCH(PacketRead& in);
Result OnSend_R_SCOUT_RECRUIT(int scoutKind, int playerIndex);
/// Builds the card too, unless the user's room is full.
Result OnRecv_A_SCOUT_RECRUIT(PacketRead& in, ScoutPlayerInfo& recruit);
/// Refused while another one is on his way home.
Result OnSend_R_SCOUT_RELEASE(int scoutKind);
Result OnRecv_A_SCOUT_RELEASE(PacketRead& in, int& scoutKind);

}  // namespace Net::GProtocol
