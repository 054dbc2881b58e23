#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net::GProtocol {

enum class CollectionRefusal : uint8_t { NotComplete = 1, ReceivedBefore };
/// Claims the reward of a theme; `Missing` if the book doesn't have it.
Result OnSend_R_COLLECTION_REWARD(int collectionUID);
Result OnRecv_A_COLLECTION_REWARD(PacketRead& in);

}  // namespace Net::GProtocol
