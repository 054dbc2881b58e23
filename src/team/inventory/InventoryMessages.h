#pragma once

#include "net/Result.h"

class PacketRead;

// These buy more room for cards, with diamonds. A request names the current size. The answer has the new one, which the
// caller stores.
namespace Net::GProtocol {

Result OnSend_R_PLAYER_INVENTORY_EXTEND(int invenNum);
Result OnRecv_A_PLAYER_INVENTORY_EXTEND(PacketRead& in, int& invenCount);
Result OnSend_R_STAFF_INVENTORY_EXTEND(int invenNum);
Result OnRecv_A_STAFF_INVENTORY_EXTEND(PacketRead& in, int& invenCount);

}  // namespace Net::GProtocol
