#pragma once

#include "net/Result.h"

class PacketRead;

// The item exchange.
namespace Net::GProtocol {

Result OnSend_R_ITEM_EXCHANGE_INFO();
Result OnRecv_A_ITEM_EXCHANGE_INFO(PacketRead& in);

}  // namespace Net::GProtocol
