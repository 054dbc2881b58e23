#pragma once

#include "net/Result.h"

class PacketRead;

// More room for cards, bought with cash. A request names the current size; the caller stores the new one.
namespace Net::GProtocol {

Result OnSend_R_PLAYER_INVENTORY_EXTEND(int invenNum);
Result OnRecv_A_PLAYER_INVENTORY_EXTEND(PacketRead& in, int& invenCount);
Result OnSend_R_STAFF_INVENTORY_EXTEND(int invenNum);
Result OnRecv_A_STAFF_INVENTORY_EXTEND(PacketRead& in, int& invenCount);

}  // namespace Net::GProtocol
