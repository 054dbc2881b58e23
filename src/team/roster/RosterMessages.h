#pragma once

#include "net/Result.h"

class PacketRead;

// The user's own rosters.
namespace Net::GProtocol {

Result OnSend_R_ROSTER_PURCHASE(uint8_t rosterNo);
Result OnRecv_A_ROSTER_PURCHASE(PacketRead& in);

}  // namespace Net::GProtocol
