#pragma once

#include "net/Result.h"

class PacketRead;

// The lines of the ticker.
namespace Net::GProtocol {

/// `Missing` when the line has no wording, client code 1002 when its player or item is unknown.
Result OnRecv_E_BROADCAST_MESSAGE(PacketRead& in);
Result OnRecv_E_NOTICE(PacketRead& in);
Result OnSend_R_NOTICE_BOARD();
Result OnRecv_A_NOTICE_BOARD(PacketRead& in);

}  // namespace Net::GProtocol
