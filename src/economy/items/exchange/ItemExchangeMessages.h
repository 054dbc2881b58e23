#pragma once

#include "net/Result.h"

class PacketRead;
struct ItemExchangeData;

namespace Net {
struct ExchangeResultInfo;
}

// Messages of the item exchange.
namespace Net::GProtocol {

Result OnSend_R_ITEM_EXCHANGE_INFO();
Result OnRecv_A_ITEM_EXCHANGE_INFO(PacketRead& in);
enum class ItemExchangeRefusal : uint8_t { TooFewMaterials = 1, TooLittleGold, LimitReached };
Result OnSend_R_ITEM_EXCHANGE(const ItemExchangeData& offer, int count);
/// Tells which materials were taken; the reward comes in a message of its own.
Result OnRecv_A_ITEM_EXCHANGE(PacketRead& in, ExchangeResultInfo& info);

}  // namespace Net::GProtocol
