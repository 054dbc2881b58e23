#pragma once

#include "net/Result.h"

class PacketRead;
struct ItemExchangeData;

namespace Net {
struct ExchangeResultInfo;
}

// The item exchange.
namespace Net::GProtocol {

Result OnSend_R_ITEM_EXCHANGE_INFO();
Result OnRecv_A_ITEM_EXCHANGE_INFO(PacketRead& in);
Result OnSend_R_ITEM_EXCHANGE(const ItemExchangeData& offer, int count);
/// Takes the materials; the reward comes with a message of its own.
Result OnRecv_A_ITEM_EXCHANGE(PacketRead& in, ExchangeResultInfo& info);

}  // namespace Net::GProtocol
