#pragma once

#include "net/Result.h"

class PacketRead;

// The lines of the ticker on the bottom bar: what users have obtained, and the operators' notices.
namespace Net::GProtocol {

/// Fails with `Missing` if the table has no text for this kind of line, and with the client code 1002 if the line names
/// an unknown player or item.
Result OnRecv_E_BROADCAST_MESSAGE(PacketRead& in);
Result OnRecv_E_NOTICE(PacketRead& in);
Result OnSend_R_NOTICE_BOARD();
Result OnRecv_A_NOTICE_BOARD(PacketRead& in);

}  // namespace Net::GProtocol
