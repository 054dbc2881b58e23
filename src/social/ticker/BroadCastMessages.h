#pragma once

#include "net/Result.h"

class PacketRead;

// The lines of the ticker.
namespace Net::GProtocol {

/// Fails with `Missing` if the line has no wording, and with client code 1002 if its player or item is unknown.
Result OnRecv_E_BROADCAST_MESSAGE(PacketRead& in);
Result OnRecv_E_NOTICE(PacketRead& in);
Result OnSend_R_NOTICE_BOARD();
Result OnRecv_A_NOTICE_BOARD(PacketRead& in);

}  // namespace Net::GProtocol
